import type { PropsWithChildren, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { CameraHandle } from '@/platform/scanning/cameraTypes';

type Props = PropsWithChildren<{ camera: RefObject<CameraHandle | null>; disabled?: boolean }>;

export function TapFocusHandler({ camera, disabled = false, children }: Props) {
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .runOnJS(true)
    // A camera refuses while it is still focusing on the last tap.
    .onEnd(({ x, y }) => void camera.current?.focus({ x, y }).catch(() => {}));

  return (
    <GestureDetector gesture={tap}>
      <View collapsable={false} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </GestureDetector>
  );
}
