import { useState } from 'react';
import { useCameraDevices } from '@/platform/scanning/camera';
import type { CameraDevice, CameraPosition } from '@/platform/scanning/cameraTypes';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';

export function useCameraPositionControl() {
  const [cameraPosition, setPosition] = useState<CameraPosition>('back');
  return { cameraPosition, toggleCameraPosition: () => setPosition(cameraPosition === 'back' ? 'front' : 'back') };
}

export function useCameraDeviceControl(position: CameraPosition) {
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

export function useCameraTorchControl(device?: CameraDevice) {
  const [torchActive, setTorch] = useState<'on' | 'off'>('off');
  return {
    torchActive,
    torchAvailable: !!device?.hasTorch,
    toggleTorchActive: () => setTorch(torchActive === 'on' ? 'off' : 'on'),
  };
}
