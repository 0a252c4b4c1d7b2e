import type { Ref } from 'react';

export type CameraPosition = 'back' | 'front';
export type CameraDevice = { id: string; position: CameraPosition; isMultiCam: boolean; hasTorch: boolean };

type CodeType = 'qr';
export type ScannedCode = { value?: string };
/** `onCodeScanned` gets the codes of one frame, many times a second. */
export type CodeScanner = { codeTypes: readonly CodeType[]; onCodeScanned: (codes: ScannedCode[]) => void };

export type CameraHandle = { focus: (point: { x: number; y: number }) => Promise<void> };

export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  device: CameraDevice;
  isActive: boolean;
  codeScanner?: CodeScanner;
  torch?: 'on' | 'off';
  fps?: number;
  videoHdr?: boolean;
  videoStabilization?: 'off' | 'auto' | 'standard' | 'cinematic';
  onInitialized?: () => void;
}

export interface CameraPermission {
  hasPermission: boolean;
  /** Shows the system's prompt, where it is still shown, and tells the answer. */
  requestPermission: () => Promise<boolean>;
}
