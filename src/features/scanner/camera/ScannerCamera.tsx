import { StyleSheet } from 'react-native';
import type { CodeScanner } from '@/platform/scanning/cameraTypes';
import { ControlledCamera, type ControlledCameraProps } from './ControlledCamera';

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
