import { catalogueRows } from '../world/sample/events/catalogue';
import { HEIGHT, WIDTH } from './posters/canvas';
import { drawNotice } from './posters/catalogue';
import { neonHarbour } from './posters/neonHarbour';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';

const designed: Record<string, (random: Random) => string> = {
  'neon-harbour': neonHarbour,
};

export function drawPoster(name: string): Drawing | undefined {
  const random = randomFor(`poster ${name}`);
  const sheet = (svg: string) => ({ width: WIDTH, height: HEIGHT, svg, grain: 0.12 });
  if (Object.hasOwn(designed, name)) return sheet(designed[name](random));

  const index = catalogueRows.findIndex(([url]) => url === name);
  if (index < 0) return undefined;
  const [, title, subtitle, , , , accent, { venue }] = catalogueRows[index];
  return sheet(drawNotice({ title, subtitle, accent, place: venue?.name ?? '' }, index, random));
}
