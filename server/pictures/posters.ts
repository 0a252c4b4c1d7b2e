import { catalogueRows } from '../world/sample/events/catalogue';
import { backRoom } from './posters/backRoom';
import { byRequest } from './posters/byRequest';
import { HEIGHT, WIDTH } from './posters/canvas';
import { drawNotice } from './posters/catalogue';
import { lastCall } from './posters/lastCall';
import { lastNewYear } from './posters/lastNewYear';
import { neonHarbour } from './posters/neonHarbour';
import { paperLanterns } from './posters/paperLanterns';
import { rooftop } from './posters/rooftop';
import { secretGarden } from './posters/secretGarden';
import { tuesdayJazz } from './posters/tuesdayJazz';
import { velvetHour } from './posters/velvetHour';
import { warehouse } from './posters/warehouse';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';

const designed: Record<string, (random: Random) => string> = {
  'neon-harbour': neonHarbour,
  'paper-lanterns': paperLanterns,
  'secret-garden': secretGarden,
  'last-call': lastCall,
  'velvet-hour': velvetHour,
  'back-room': backRoom,
  'rooftop-rsvp': rooftop,
  'by-request': byRequest,
  'tuesday-jazz': tuesdayJazz,
  'last-new-year': lastNewYear,
  'warehouse-tba': warehouse,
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
