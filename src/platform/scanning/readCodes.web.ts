import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

const PAUSE_MS = 50;

// Left alone, the library fetches this file from a public CDN.
prepareZXingModule({ overrides: { locateFile: () => reader } });
const detector = new BarcodeDetector({ formats: ['qr_code'] });

/** Reports the codes that a video shows, frame after frame, until the signal ends it. */
export async function readCodes(video: HTMLVideoElement, onCodes: (texts: string[]) => void, signal: AbortSignal) {
  while (!signal.aborted) {
    const codes = await detector.detect(video).catch(() => []); // it has no picture yet
    if (codes.length && !signal.aborted) onCodes(codes.map(({ rawValue }) => rawValue));
    await new Promise((resume) => setTimeout(resume, PAUSE_MS));
  }
}
