import type { Event } from '../world/events/records';
import { createSampleWorld } from '../world/sample/createSampleWorld';
import { catalogueRows } from '../world/sample/events/catalogue';
import { backRoom } from './posters/backRoom';
import { drawBill } from './posters/bills/bills';
import { byRequest } from './posters/byRequest';
import { HEIGHT, WIDTH } from './posters/canvas';
import { drawNotice } from './posters/catalogue';
import { lastCall } from './posters/lastCall';
import { lastNewYear } from './posters/lastNewYear';
import { kaleidoscope, kinetic } from './posters/moving';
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
  kinetic,
  kaleidoscope,
};

let events: Event[] | undefined;

function sampleEvents() {
  events ??= [...createSampleWorld().events.values()];
  return events;
}

/** A sample event without a design of its own gets a notice. */
export function drawPoster(name: string): Drawing | undefined {
  const random = randomFor(`poster ${name}`);
  const sheet = (svg: string) => ({ width: WIDTH, height: HEIGHT, svg, grain: 0.12 });
  if (Object.hasOwn(designed, name)) return sheet(designed[name](random));

  const event = sampleEvents().find(({ url }) => url === name);
  if (!event) return undefined;
  const row = catalogueRows.findIndex(([url]) => url === name);
  const { name: title, shortDescription, accentColor: accent, venue } = event;
  const notice = { title, subtitle: shortDescription ?? '', accent, place: venue?.name ?? '' };
  const bill = drawBill(name, notice);
  if (bill) return sheet(bill);
  return sheet(drawNotice(notice, row < 0 ? randomFor(`style ${name}`).whole(0, 99) : row, random));
}
