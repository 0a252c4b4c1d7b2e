import { addHours, startOfHour } from 'date-fns';
import { minutesFromNow } from '../../instants';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { inDays, lasting } from '../dates';
import { addEvent } from '../events/addEvents';
import { defineEvent } from '../events/defineEvent';
import { accountIdOf, eventIdOf, groupIdOf, sampleId, ticketIdOf } from '../ids';
import { addCrowd } from '../organizers/guests';
import { lawnService, tentsAndTambourines } from './festivals';
import { comingOutings, type Outing, pastOutings, SOLD_OUT } from './outings';
import { kaleidoscope, kinetic } from './videoFlyers';

function outing([url, name, shortDescription, days, hour, price, accentColor, kind, place, organization]: Outing) {
  const stock = SOLD_OUT.includes(url)
    ? { quantityAvailable: 0, waitlistMetadata: { enabled: true, minsToAcceptOffer: 30 } }
    : { quantityAvailable: 120 };
  return defineEvent(url, {
    name,
    shortDescription,
    description: `${shortDescription}. Come alone or bring everybody; doors open half an hour early.`,
    groupId: groupIdOf(organization),
    ...lasting(inDays(days, hour), 4),
    ...place,
    ...kind,
    accentColor,
    ...(url === 'zephyr' && { venue: null, location: null }),
    ...(url === 'double-feature' && lasting(startOfHour(addHours(new Date(), -5)), 4)),
    tickets: [{ name: 'Entry', price, purchaseLimit: 10, ...stock }],
  });
}

// Enough faces for the bubbles of their cards. Every order costs each test some time, so the others have none.
const WELL_VISITED = [
  'kinetic',
  'oyster-hour',
  'mirrorball-motel',
  'taco-regatta',
  'bass-weight',
  'tight-five',
  'beacon',
];

/** What there is to find in explore, on the home tab and by search. */
export function addDiscovery(world: World) {
  const outings = [...comingOutings, ...pastOutings].map(outing);
  for (const event of [kinetic(), kaleidoscope(), lawnService(), tentsAndTambourines(), ...outings]) {
    addEvent(world, event);
  }

  for (const [index, url] of WELL_VISITED.entries()) {
    addCrowd(world, url, crowd.slice(46 + 3 * index, 50 + 3 * index), { Entry: 2 });
  }
  for (const [url] of pastOutings) addCrowd(world, url, [{ _id: accountIdOf('vera') }], { Entry: 1 });

  for (const [index, url] of SOLD_OUT.entries()) {
    const _id = sampleId('waitlist entry', `dan ${url}`);
    world.waitlistEntries.set(_id, {
      _id,
      accountId: accountIdOf('dan'),
      eventId: eventIdOf(url),
      ticketTypeId: ticketIdOf(url, 'Entry'),
      quantityRequested: 1 + (index % 2),
      status: 'waiting',
      createdAt: minutesFromNow(-60 * 24 * (index + 1)),
    });
  }

  const jazzNights = world.events.get(eventIdOf('tuesday-jazz'))?.seriesId ?? '';
  world.spotlights.push(
    ...['neon-harbour', 'kinetic', 'kaleidoscope'].map(eventIdOf),
    jazzNights,
    eventIdOf('warehouse-tba'),
  );
}
