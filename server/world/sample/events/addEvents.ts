import type { World } from '../../world';
import { byRequest, quaysideSupper, rooftopRsvp, secretGarden } from './byInvitation';
import { catalogue } from './catalogue';
import type { SampleEvent } from './defineEvent';
import { lakeWalk, nachtzug, shoreline } from './elsewhere';
import { neonHarbour } from './neonHarbour';
import { bareDraft, dayShift, lastNewYear, warehouseTba } from './otherStates';
import { paperLanterns } from './paperLanterns';
import { backRoom, lastCall, velvetHour } from './soldOut';
import { tuesdayJazz, tuesdayJazzNights } from './tuesdayJazz';

const sampleEvents = (): SampleEvent[] => [
  neonHarbour(),
  paperLanterns(),
  secretGarden(),
  lastCall(),
  velvetHour(),
  backRoom(),
  rooftopRsvp(),
  byRequest(),
  ...tuesdayJazz(),
  lastNewYear(),
  warehouseTba(),
  bareDraft(),
  ...catalogue(),
  quaysideSupper(),
  dayShift(),
  nachtzug(),
  shoreline(),
  lakeWalk(),
];

export function addEvent(world: World, { event, tickets }: SampleEvent) {
  world.events.set(event._id, event);
  for (const ticket of tickets) world.ticketTypes.set(ticket.id, ticket);
}

export function addEvents(world: World) {
  for (const event of sampleEvents()) addEvent(world, event);
  const series = tuesdayJazzNights();
  world.series.set(series._id, series);
}
