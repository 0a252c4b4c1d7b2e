import type { CameraOutput } from 'react-native-vision-camera';
import { type TargetBarcodeFormat, useBarcodeScannerOutput } from 'react-native-vision-camera-barcode-scanner';
import type { CodeScanner } from './cameraTypes';

// A new list would make the camera library build its scanner anew, so this one stays the same.
const FORMATS: TargetBarcodeFormat[] = ['qr-code'];

/** The part of a camera that reads codes. */
export const useCodeReader = (onCodeScanned?: CodeScanner['onCodeScanned']): CameraOutput =>
  useBarcodeScannerOutput({
    barcodeFormats: FORMATS,
    onBarcodeScanned(codes) {
      if (codes.length) onCodeScanned?.(codes.map(({ rawValue }) => ({ value: rawValue })));
    },
    onError: () => {}, // the next frame is another try
  });
