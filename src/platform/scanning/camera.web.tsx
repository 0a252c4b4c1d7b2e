import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { settings } from '../device/settings';
import type { CameraDevice, CameraPermission, CameraViewProps } from './cameraTypes';

/** Those who try the app may type a code in place of printing it. */
export const offersTestCode = settings.profile === 'local';

const BETWEEN_FRAMES_MS = 50;
/** The reader of codes is loaded when it is first needed, and the network may be gone just then. */
const AFTER_FAILURE_MS = 1000;

const media = (): MediaDevices | undefined => globalThis.navigator?.mediaDevices;

const close = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

export function useCameraPermission(): CameraPermission {
  const [hasPermission, setPermission] = useState(false);

  useEffect(() => {
    const watching = new AbortController();
    globalThis.navigator?.permissions?.query({ name: 'camera' }).then(
      (status) => status.addEventListener('change', () => setPermission(status.state === 'granted'), watching),
      () => {}, // some browsers don't tell
    );
    return () => watching.abort();
  }, []);

  async function requestPermission() {
    // A browser asks when a camera is opened. A missing camera is no refusal.
    const isGranted = await Promise.resolve(media()?.getUserMedia({ video: true }))
      .then(close)
      .then(
        () => true,
        (error: Error) => error.name !== 'NotAllowedError',
      );
    setPermission(isGranted);
    return isGranted;
  }

  return { hasPermission, requestPermission };
}

// A browser chooses the camera itself, by the way it shall face, and tells nothing of a torch before it runs.
const BROWSERS_CHOICE: CameraDevice[] = [
  { id: 'environment', position: 'back', isMultiCam: false, hasTorch: false },
  { id: 'user', position: 'front', isMultiCam: false, hasTorch: false },
];

export function useCameraDevices(): CameraDevice[] {
  const [hasCamera, setHasCamera] = useState(true);
  useEffect(() => {
    void Promise.resolve(media()?.enumerateDevices() ?? []).then((devices) =>
      setHasCamera(devices.some(({ kind }) => kind === 'videoinput')),
    );
  }, []);
  return hasCamera || offersTestCode ? BROWSERS_CHOICE : [];
}

export function CameraView({ device, isActive, codeScanner, fps, onInitialized }: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent((texts: string[]) => codeScanner?.onCodeScanned(texts.map((value) => ({ value }))));
  const reportInitialized = useEffectEvent(() => onInitialized?.());

  useEffect(() => reportInitialized(), []);

  useEffect(() => {
    if (!isActive || !video.current) return;
    const running = new AbortController();
    const wish = { facingMode: device.id, frameRate: fps };
    film(video.current, wish, (texts) => report(texts), running.signal).catch(() => {}); // the view stays black
    return () => running.abort();
  }, [isActive, device.id, fps]);

  return <video ref={video} autoPlay muted playsInline aria-hidden style={fill} />;
}

async function film(
  video: HTMLVideoElement,
  wish: MediaTrackConstraints,
  onCodes: (texts: string[]) => void,
  signal: AbortSignal,
) {
  const stream = await media()?.getUserMedia({ video: wish });
  if (!stream || signal.aborted) return close(stream);
  signal.addEventListener('abort', () => close(stream));
  video.srcObject = stream;
  while (!signal.aborted) {
    const texts = await import('./codeReader.web').then(({ readCodes }) => readCodes(video)).catch(() => undefined);
    if (texts?.length && !signal.aborted) onCodes(texts);
    await new Promise((resume) => setTimeout(resume, texts ? BETWEEN_FRAMES_MS : AFTER_FAILURE_MS));
  }
}

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const;
