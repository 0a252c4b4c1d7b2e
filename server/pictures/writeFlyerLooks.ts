// After a change of the posters: npx tsx server/pictures/writeFlyerLooks.ts
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { createSampleWorld } from '../world/sample/createSampleWorld';
import { blurHashOf, vibrantColourOf } from './colours';
import { paintingAt } from './library';

async function main() {
  const flyers = new Set([...createSampleWorld().events.values()].flatMap(({ flyer }) => flyer || []));
  const looks: Record<string, { blurHash: string; vibrant?: string }> = {};
  for (const flyer of flyers) {
    const { pathname } = new URL(flyer);
    const picture = await paintingAt(pathname);
    if (!picture) continue;
    looks[pathname.split('/')[3]] = { blurHash: await blurHashOf(picture), vibrant: await vibrantColourOf(picture) };
  }
  const file = path.join(__dirname, '../world/sample/flyerLooks.json');
  writeFileSync(file, `${JSON.stringify(looks, null, 2)}\n`);
}

main();
