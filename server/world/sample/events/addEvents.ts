import type { World } from '../../world';
import type { SampleEvent } from '../defineEvent';
import { byRequest, rooftopRsvp, secretGarden } from './byInvitation';
import { catalogue } from './catalogue';
import { neonHarbour } from './neonHarbour';
import { bareDraft, lastNewYear, warehouseTba } from './otherStates';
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
