import { minutesFromNow } from '../instants';
import type { Account, Id, WaitlistEntry } from '../records';
import { currentTerms } from '../terms';
import { createEmptyWorld, type World } from '../world';
import { crowd } from './crowd';
import type { SampleEvent } from './defineEvent';
import { byRequest, rooftopRsvp, secretGarden } from './events/byInvitation';
import { catalogue } from './events/catalogue';
import { neonHarbour } from './events/neonHarbour';
import { bareDraft, lastNewYear, warehouseTba } from './events/otherStates';
import { paperLanterns } from './events/paperLanterns';
import { backRoom, lastCall, velvetHour } from './events/soldOut';
import { tuesdayJazz, tuesdayJazzNights } from './events/tuesdayJazz';
import { sampleId } from './ids';
import { addOrders } from './orders';
import { harbourNights, lowTide, organizations, smallHours } from './organizations';
import { hashedSamplePassword, samplePeople } from './people';

const account = (username: string) => sampleId('account', username);
const eventId = (url: string) => sampleId('event', url);
const ticketId = (url: string, name: string) => sampleId('ticket', `${url} ${name}`);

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

/** The same people, places and nights at every start, with their dates around today. */
export function createSampleWorld(): World {
  const world = createEmptyWorld();
  for (const { about, ...person } of samplePeople) {
    world.accounts.set(person._id, { ...person, passwordHash: hashedSamplePassword() });
  }
  for (const person of crowd) world.accounts.set(person._id, { ...person });
  for (const group of organizations) world.groups.set(group._id, { ...group });
  for (const { event, tickets } of sampleEvents()) {
    world.events.set(event._id, event);
    for (const ticket of tickets) world.ticketTypes.set(ticket.id, ticket);
  }
  const series = tuesdayJazzNights();
  world.series.set(series._id, series);

  world.memberships.push(
    { accountId: account('olivia'), groupId: harbourNights._id, role: 'owner', isDefault: true },
    { accountId: account('olivia'), groupId: smallHours._id, role: 'owner', isDefault: false },
    { accountId: crowd[0]._id, groupId: lowTide._id, role: 'owner', isDefault: true },
  );
  const pin = {
    _id: sampleId('pin', 'DOOR01'),
    pin: 'DOOR01',
    groupId: harbourNights._id,
    eventId: eventId('neon-harbour'),
  };
  world.scannerPins.set(pin._id, pin);

  addGuests(world);
  addFriendsAndLikes(world);
  addWaitlist(world);
  addOrders(world);
  world.organizerPosts.push({
    _id: sampleId('post', 'ferry'),
    eventId: eventId('neon-harbour'),
    text: 'The last ferry back to Wall Street leaves at 1:30 AM and waits for nobody. Show your ticket, ride for free.',
    createdAt: minutesFromNow(-190),
  });
  const { id: termsVersionId } = currentTerms().terms_of_service;
  for (const { _id: accountId } of samplePeople) {
    world.termsAcceptances.push({ accountId, termsVersionId, acceptedAt: minutesFromNow(-60 * 24 * 20) });
  }
  return world;
}

function addGuests(world: World) {
  const add = (url: string, person: Id, tickets: Record<string, number>, minutesAgo: number) =>
    world.guests.push({
      eventId: eventId(url),
      accountId: person,
      status: 'going',
      tickets: Object.fromEntries(Object.entries(tickets).map(([name, count]) => [ticketId(url, name), count])),
      since: minutesFromNow(-minutesAgo),
    });
  const addCrowd = (url: string, people: Account[], tickets: Record<string, number>) => {
    for (const [index, person] of people.entries()) add(url, person._id, tickets, 60 * (people.length - index + 30));
  };

  addCrowd('neon-harbour', crowd.slice(0, 58), { General: 2 });
  add('neon-harbour', account('ada'), { General: 2, VIP: 1 }, 300);
  add('neon-harbour', account('cleo'), { General: 1 }, 240);

  addCrowd('paper-lanterns', crowd.slice(20, 44), { 'Both days': 1 });
  addCrowd('secret-garden', crowd.slice(5, 17), { 'Dinner and dancing': 2 });
  addCrowd('last-call', crowd.slice(30, 54), { 'Standing room': 2 });
  add('last-call', account('cleo'), { 'Seat at the long table': 1 }, 900);
  addCrowd('velvet-hour', crowd.slice(10, 38), { Stalls: 2 });
  add('velvet-hour', account('cleo'), { Balcony: 4 }, 1200);
  addCrowd('back-room', crowd.slice(44, 70), { 'Front room': 2 });
  addCrowd('rooftop-rsvp', crowd.slice(8, 41), { RSVP: 1 });
  add('rooftop-rsvp', account('ada'), { RSVP: 1 }, 700);
  addCrowd('by-request', crowd.slice(50, 61), { Request: 1 });
  addCrowd('tuesday-jazz', crowd.slice(2, 15), { 'Bar seat': 2 });
  add('tuesday-jazz', account('cleo'), { 'Bar seat': 3 }, 400);
  addCrowd('last-new-year', crowd.slice(60, 63), { 'All night': 1 });
  add('last-new-year', account('cleo'), { 'All night': 2 }, 60 * 24 * 300);
  addCrowd('warehouse-tba', crowd.slice(33, 62), { 'First release': 1 });
  add('warehouse-tba', account('cleo'), { 'First release': 1 }, 800);

  world.guests.push({
    eventId: eventId('by-request'),
    accountId: account('ben'),
    status: 'requested',
    tickets: { [ticketId('by-request', 'Request')]: 1 },
    since: minutesFromNow(-90),
  });
}

function addFriendsAndLikes(world: World) {
  const friends = crowd.filter((_, index) => [3, 8, 14, 21, 27, 36, 45].includes(index));
  for (const friend of friends) world.accountFollows.push({ followerId: account('ada'), followedId: friend._id });
  for (const fan of [account('ada'), account('cleo'), ...friends.map(({ _id }) => _id)]) {
    world.groupFollows.push({ accountId: fan, groupId: harbourNights._id });
  }
  world.eventLikes.push({ accountId: account('ada'), eventId: eventId('last-call') });
}

function addWaitlist(world: World) {
  const entry = (
    name: string,
    ticket: string,
    facts: Pick<WaitlistEntry, 'status' | 'quantityRequested' | 'offer'>,
  ) => {
    const _id = sampleId('waitlist entry', name);
    world.waitlistEntries.set(_id, {
      _id,
      accountId: account('ada'),
      eventId: eventId('velvet-hour'),
      ticketTypeId: ticketId('velvet-hour', ticket),
      createdAt: minutesFromNow(-60 * 24 * 3),
      ...facts,
    });
  };
  const offer = (expiresIn: number) => ({
    offeredAt: minutesFromNow(expiresIn - 30),
    expiresAt: minutesFromNow(expiresIn),
    quantity: 1,
    fulfillments: [{ fulfillmentSource: 'more-tickets' as const }],
  });
  entry('ada offered', 'Balcony', { status: 'offered', quantityRequested: 1, offer: offer(30) });
  entry('ada expired', 'Stalls', { status: 'offered-expired', quantityRequested: 2, offer: offer(-90) });
  entry('ada waiting', 'Front table', { status: 'waiting', quantityRequested: 2 });
}
