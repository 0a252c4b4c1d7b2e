import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import address from 'zxing-wasm/reader/zxing_reader.wasm';

let detector: BarcodeDetector | undefined;

/** The code reader's library, ZXing, would fetch this file from a public CDN, and after a failure never again. */
async function loadDetector() {
  const response = await fetch(address);
  if (!response.ok) throw new Error('The reader of codes could not be loaded');
  prepareZXingModule({ overrides: { wasmBinary: await response.arrayBuffer() } });
  return new BarcodeDetector({ formats: ['qr_code'] });
}

/** The texts of the codes in a video's present picture. */
export async function readCodes(video: HTMLVideoElement) {
  detector ??= await loadDetector();
  if (video.readyState < video.HAVE_CURRENT_DATA) return [];
  return (await detector.detect(video)).map(({ rawValue }) => rawValue);
}
