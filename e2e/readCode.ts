import assert from 'node:assert/strict';
import jsQR from 'jsqr';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

const PATIENCE_MS = 60_000;

/**
 * What a scanner at the door reads off the screen. Like one, it keeps looking while the ticket still slides in. On the
 * plain surface that comes first, jsQR now and then sees an empty code.
 */
export async function readCode(page: Page) {
  const end = Date.now() + PATIENCE_MS;
  while (Date.now() < end) {
    const picture = sharp(await page.screenshot());
    const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    const code = jsQR(new Uint8ClampedArray(data), info.width, info.height);
    if (code?.data) return code.data;
  }
  return assert.fail('No code can be read off the screen');
}
