import jsQR from 'jsqr';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

const PATIENCE_MS = 60_000;

/** What a scanner at the door reads off the screen. Like one, it keeps looking while the ticket still slides in. */
export async function readCode(page: Page) {
  const end = Date.now() + PATIENCE_MS;
  while (Date.now() < end) {
    const picture = sharp(await page.screenshot());
    const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    const code = jsQR(new Uint8ClampedArray(data), info.width, info.height);
    if (code) return code.data;
  }
}
