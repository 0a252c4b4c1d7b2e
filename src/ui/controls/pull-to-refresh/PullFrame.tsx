import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import type { PullFrameProps } from './pullFrameProps';

/** Android's lists never scroll above their top, so there the finger itself is measured. */
export function PullFrame({ isAtTop, onScroll, onScrollEndDrag, children }: PullFrameProps) {
  const { isAndroid } = usePlatform();

  function release(isLifted: boolean) {
    if (isLifted) onScrollEndDrag();
    onScroll(0);
  }

  const pull = Gesture.Pan()
    .enabled(isAndroid)
    // The list takes the touch at 8 points, so the frame has to take it sooner.
    .activeOffsetY(5)
    .failOffsetY(-5)
    .failOffsetX([-5, 5])
    .onTouchesDown((_touches, gesture) => {
      if (!isAtTop.get()) gesture.fail();
    })
    .onUpdate(({ translationY }) => scheduleOnRN(onScroll, -Math.max(translationY, 0)))
    .onEnd((_touch, isLifted) => scheduleOnRN(release, isLifted));

  return (
    <GestureDetector gesture={pull}>
      <View collapsable={false} style={{ flex: 1 }}>
        {children}
      </View>
    </GestureDetector>
  );
}
