import { useIsFocused } from 'expo-router';
import { type PropsWithChildren, type RefObject, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { CameraView } from '@/platform/scanning/camera';
import type { CameraDevice, CameraHandle, CameraViewProps } from '@/platform/scanning/cameraTypes';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

export interface BaseCameraProps extends PropsWithChildren<Pick<CameraViewProps, 'isActive' | 'codeScanner'>> {
  device?: CameraDevice;
  /** A camera that is set up before its permission fails, and is not set up again. */
  hasPermission: boolean;
  controls?: Pick<CameraViewProps, 'torch' | 'fps' | 'videoHdr' | 'videoStabilization'> & { tapToFocus?: boolean };
  style?: StyleProp<ViewStyle>;
}

/** Under another screen the camera would check in guests whom nobody sees. */
const useIsCameraActive = ({ isActive }: BaseCameraProps) => useIsFocused() && isActive;

/** What the camera sees, with its children over it. */
export function BaseCamera(props: BaseCameraProps) {
  const { device, controls: { tapToFocus = true, ...controls } = {}, codeScanner, style, children } = props;
  const camera = useRef<CameraHandle>(null);
  const [isInitialized, setInitialized] = useState(false);
  const isActive = useIsCameraActive(props);

  if (!device) {
    return (
      <View style={styles.missing}>
        <Paragraph variants={['small', 'bold']}>No camera available</Paragraph>
      </View>
    );
  }
  return (
    <View style={style}>
      <TapFocusHandler camera={camera} disabled={!tapToFocus}>
        {props.hasPermission && (
          <CameraView
            ref={camera}
            device={device}
            isActive={isActive && isInitialized}
            codeScanner={codeScanner}
            onInitialized={() => setInitialized(true)}
            {...controls}
          />
        )}
      </TapFocusHandler>
      {children}
    </View>
  );
}

type TapProps = PropsWithChildren<{ camera: RefObject<CameraHandle | null>; disabled?: boolean }>;

function TapFocusHandler({ camera, disabled = false, children }: TapProps) {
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

const styles = StyleSheet.create({
  missing: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
