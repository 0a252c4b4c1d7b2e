import { type CameraOutput, isScannedCode, type ScannedObjectType, useObjectOutput } from 'react-native-vision-camera';
import type { CodeScanner } from './cameraTypes';

// A new list would make the camera library build its output anew, so this one stays the same.
const TYPES: ScannedObjectType[] = ['qr'];

/** iPhones read codes themselves. The reader for Android can't be linked for the simulators of today's Macs. */
export const useCodeReader = (onCodeScanned?: CodeScanner['onCodeScanned']): CameraOutput =>
  useObjectOutput({
    types: TYPES,
    onObjectsScanned(objects) {
      const codes = objects.filter(isScannedCode);
      if (codes.length) onCodeScanned?.(codes.map(({ value }) => ({ value })));
    },
  });
