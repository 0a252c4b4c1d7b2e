// After a change of the posters: npx tsx server/pictures/writeBlurHashes.ts
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { createSampleWorld } from '../world/sample/createSampleWorld';
import { blurHashOf } from './blurHash';
import { paintingAt } from './library';

async function main() {
  const flyers = new Set([...createSampleWorld().events.values()].flatMap(({ flyer }) => flyer || []));
  const hashes: Record<string, string> = {};
  for (const flyer of flyers) {
    const { pathname } = new URL(flyer);
    const picture = await paintingAt(pathname);
    if (picture) hashes[pathname.split('/')[3]] = await blurHashOf(picture);
  }
  const file = path.join(__dirname, '../world/sample/blurHashes.json');
  writeFileSync(file, `${JSON.stringify(hashes, null, 2)}\n`);
}

main();
