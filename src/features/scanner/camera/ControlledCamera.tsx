import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { BaseCamera, type BaseCameraProps } from './BaseCamera';
import { useCameraDeviceControl, useCameraPositionControl, useCameraTorchControl } from './useCameraControls';

export const CAMERA_BUTTON_SIZE = 50;

export interface ControlledCameraProps extends Omit<BaseCameraProps, 'device' | 'controls'> {
  allowedControls?: { position: boolean; device: boolean; torch: boolean };
  additionalControls?: ReactNode;
}

/** The camera with the buttons that turn it, change its lens and light its torch. */
export function ControlledCamera({
  allowedControls = { position: true, device: true, torch: true },
  additionalControls,
  ...camera
}: ControlledCameraProps) {
  const { cameraPosition, toggleCameraPosition } = useCameraPositionControl();
  const { selectedDevice, nextDevice, hasMultipleDevices } = useCameraDeviceControl(cameraPosition);
  const { torchActive, torchAvailable, toggleTorchActive } = useCameraTorchControl(selectedDevice);

  return (
    <>
      <BaseCamera {...camera} device={selectedDevice} controls={{ torch: torchActive }} />
      {camera.isActive && camera.hasPermission && (
        <VEXOSafeArea edges={['bottom', 'left']} style={styles.controls}>
          {allowedControls.position && (
            <CircleButton
              type="camera"
              aria-label="Flip camera"
              size={CAMERA_BUTTON_SIZE}
              onPress={toggleCameraPosition}
            />
          )}
          {allowedControls.device && (
            <CircleButton
              type="switch-cameras"
              size={CAMERA_BUTTON_SIZE}
              disabled={!hasMultipleDevices}
              onPress={nextDevice}
            />
          )}
          {allowedControls.torch && (
            <CircleButton
              type="flashlight"
              size={CAMERA_BUTTON_SIZE}
              iconColor={torchActive === 'on' ? Colors.primary : Colors.white}
              disabled={!torchAvailable}
              onPress={toggleTorchActive}
            />
          )}
          {additionalControls}
        </VEXOSafeArea>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  controls: { position: 'absolute', bottom: 25, left: Spacing.XL, gap: Spacing.L },
});
