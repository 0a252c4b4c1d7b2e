import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCameraDevices } from '@/platform/scanning/camera';
import type { CameraDevice, CameraPosition, CodeScanner } from '@/platform/scanning/cameraTypes';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { BaseCamera, type BaseCameraProps } from './BaseCamera';

type Props = Omit<ControlledCameraProps, 'codeScanner'> & Pick<CodeScanner, 'onCodeScanned'> & Partial<CodeScanner>;

/** A camera that fills its parent and reads codes. */
export const ScannerCamera = ({
  onCodeScanned,
  codeTypes = ['qr'],
  allowedControls = { position: false, device: true, torch: true },
  ...camera
}: Props) => (
  <ControlledCamera
    style={StyleSheet.absoluteFill}
    {...camera}
    allowedControls={allowedControls}
    codeScanner={{ codeTypes, onCodeScanned }}
  />
);

const CAMERA_BUTTON_SIZE = 50;

interface ControlledCameraProps extends Omit<BaseCameraProps, 'device' | 'controls'> {
  allowedControls?: { position: boolean; device: boolean; torch: boolean };
  additionalControls?: ReactNode;
}

/** The camera with the buttons that turn it, change its lens and light its torch. */
function ControlledCamera({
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

function useCameraPositionControl() {
  const [cameraPosition, setPosition] = useState<CameraPosition>('back');
  return { cameraPosition, toggleCameraPosition: () => setPosition(cameraPosition === 'back' ? 'front' : 'back') };
}

function useCameraDeviceControl(position: CameraPosition) {
  const { isAndroid } = usePlatform();
  // An iPhone lists each lens, and every combination of them once more.
  const devices = useCameraDevices().filter(
    (device) => device.position === position && (isAndroid || !device.isMultiCam),
  );
  const [choice, setChoice] = useState({ position, index: 0 });
  if (choice.position !== position) setChoice({ position, index: 0 });

  return {
    selectedDevice: devices.at(choice.index) ?? devices.at(0),
    nextDevice: () => setChoice({ position, index: (choice.index + 1) % devices.length }),
    hasMultipleDevices: devices.length > 1,
  };
}

function useCameraTorchControl(device?: CameraDevice) {
  const [torchActive, setTorch] = useState<'on' | 'off'>('off');
  return {
    torchActive,
    torchAvailable: !!device?.hasTorch,
    toggleTorchActive: () => setTorch(torchActive === 'on' ? 'off' : 'on'),
  };
}

const styles = StyleSheet.create({
  controls: { position: 'absolute', bottom: 25, left: Spacing.XL, gap: Spacing.L },
});
