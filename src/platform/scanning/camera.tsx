import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Camera,
  type CameraRef,
  CommonDynamicRanges,
  type Constraint,
  useCameraDevices as useDevices,
  useCameraPermission as usePermission,
} from 'react-native-vision-camera';
import type { CameraDevice, CameraPermission, CameraViewProps } from './cameraTypes';
import { useCodeReader } from './useCodeReader';

export const offersTestCode: boolean = false;

export const useCameraPermission: () => CameraPermission = usePermission;

export const useCameraDevices = (): CameraDevice[] =>
  useDevices().flatMap(({ id, position, isVirtualDevice: isMultiCam, hasTorch }) =>
    position === 'back' || position === 'front' ? [{ id, position, isMultiCam, hasTorch }] : [],
  );

export function CameraView({
  ref,
  device,
  isActive,
  codeScanner,
  torch,
  fps,
  videoHdr = false,
  videoStabilization = 'off',
  onInitialized,
}: CameraViewProps) {
  const camera = useRef<CameraRef>(null);
  const [isRunning, setRunning] = useState(false);
  const nativeDevice = useDevices().find(({ id }) => id === device.id);
  const codeReader = useCodeReader(codeScanner?.onCodeScanned);
  useImperativeHandle(ref, () => ({ focus: async (point) => camera.current?.focusTo(point) }), []);

  const constraints: Constraint[] = [
    ...(fps ? [{ fps }] : []),
    { videoDynamicRange: videoHdr ? CommonDynamicRanges.ANY_HDR : CommonDynamicRanges.ANY_SDR },
    { previewStabilizationMode: videoStabilization },
  ];

  if (!nativeDevice) return null;
  return (
    <Camera
      ref={camera}
      style={StyleSheet.absoluteFill}
      device={nativeDevice}
      isActive={isActive}
      outputs={[codeReader]}
      constraints={constraints}
      // The torch goes out with the camera. Only a change of this value lights it again, and only once the camera runs.
      torchMode={isActive && isRunning && device.hasTorch ? torch : undefined}
      onConfigured={onInitialized}
      onStarted={() => setRunning(true)}
      onStopped={() => setRunning(false)}
    />
  );
}
