import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { followPull } from '@/ui/foundation/lists/followPull';
import type { PullFrameProps } from './pullFrameProps';

/** A browser reports neither a scroll above the top nor the end of a drag, so the finger itself is measured. */
export function PullFrame({ isAtTop, onScroll, onScrollEndDrag, children }: PullFrameProps) {
  const frame = useRef<View>(null);
  const move = useEffectEvent((distance: number) => onScroll(-distance));
  const release = useEffectEvent((distance: number) => {
    if (distance) onScrollEndDrag();
    onScroll(0);
  });

  useEffect(
    () =>
      followPull(frame.current as unknown as HTMLElement, {
        isAtTop: () => isAtTop.get(),
        onMove: (distance) => move(distance),
        onEnd: (distance) => release(distance),
      }),
    [isAtTop],
  );

  return (
    <View ref={frame} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
