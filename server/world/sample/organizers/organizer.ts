import { DEFAULT_ACCOUNT_AVI, DEFAULT_VEXO_TRACKING_LINK } from '@/domain';
import type { Cart } from '../../carts/records';
import { heldTickets, validOrders } from '../../guests/guests';
import type { Id } from '../../ids';
import type { TrackingLink } from '../../organizer/records';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf, eventIdOf, groupIdOf, sampleId } from '../ids';
import { addCart, addPayment, tickets } from '../orders/addOrder';

/** What the people who run the events find: requests to decide, names at the door, links and their visits. */
export function addOrganizer(world: World) {
  addSongRequests(world);
  addSupperRequests(world);
  addPrivateGuests(world);
  addVisits(world);
  addTrackingLinks(world);
}

function addRequest(world: World, facts: Parameters<typeof addCart>[1], answers: Cart['answers']) {
  const cart = addCart(world, facts);
  return Object.assign(cart, { status: 'requested', requestedAt: cart.createdAt, answers });
}

const SONGS = [
  'Harbour Lights, the slow version',
  'Whatever my grandmother danced to in 1974',
  'Marisol Vey: Low Water',
  'The one that goes da da DAA da',
  'Nothing with a saxophone, please',
  'DJ Pontoon, Night Ferry',
  'Our wedding song. We are divorced, and both coming',
  'Kiri Ota: Paper Moon',
  'Surprise me',
];

/** Nine wait beside Ben. Of the last one the organizer knows nothing but a name. */
function addSongRequests(world: World) {
  const nameOnly = { ...crowd[0], _id: accountIdOf('remy'), username: 'remy', firstName: 'Remy', lastName: 'Oduya' };
  world.accounts.set(nameOnly._id, { ...nameOnly, email: undefined, phone: undefined, avi: DEFAULT_ACCOUNT_AVI });

  for (const [index, { _id: accountId }] of [...crowd.slice(62, 70), nameOnly].entries()) {
    const answers = { [sampleId('question', 'by-request song')]: { answer: SONGS[index] } };
    addRequest(world, { accountId, ...tickets('by-request', { RSVP: 1 }) }, answers);
  }
}

function addSupperRequests(world: World) {
  const question = (name: string) => sampleId('question', `quayside-supper ${name}`);
  const ask = (
    handle: string,
    Seat: number,
    answers: Cart['answers'],
    card: 'authorised' | 'cancelled' = 'authorised',
  ) => {
    const cart = addRequest(
      world,
      { accountId: accountIdOf(handle), ...tickets('quayside-supper', { Seat }) },
      answers,
    );
    addPayment(world, cart, card);
    return cart;
  };

  ask('priya-raman', 3, { [question('diet')]: { answer: 'Two of us are vegetarians' } });
  const cook = ask('kenji-morita', 1, {
    [question('link')]: {
      answer: 'I write about soup at https://kenji-cooks.example/about?from=vexo&lang=en when I can',
    },
  });
  const url = ['customCheckoutFields', groupIdOf('harbour-nights'), cook.eventId, cook._id, 'miso-soup.pdf'].join('/');
  world.checkoutFiles.set(url, {
    cartId: cook._id,
    type: 'application/pdf',
    body: pageSaying('Miso soup with clams, for four'),
  });
  cook.answers[question('dish')] = { url };
  ask('finn-gallagher', 1, { [question('diet')]: { answer: 'Oysters' } }, 'cancelled');
}

/** A PDF with one line on one page. */
function pageSaying(line: string) {
  const text = `BT /F1 24 Tf 60 520 Td (${line}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 460 595]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let body = '%PDF-1.4\n';
  let places = 'xref\n0 6\n0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return Buffer.from(`${body}${places}trailer\n<</Size 6/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`);
}

const PRIVATE_GUESTS = {
  'Marisol Vey': 2,
  'Pontoon and crew': 4,
  'Ines Calder': 1,
  'Kiri Ota': 0,
  'Captain Ruiz': 0,
  'Dolores Whitfield': 1,
  'Eddie from the chandlery': 0,
  'Greta Holm, The Tide Table': 0,
  'Hassan Idrissi': 3,
  'Joyce Amadi': 0,
  'Maximiliana Featherstonehaugh-Cholmondeley': 2,
  'Olivia’s mother': 1,
};

function addPrivateGuests(world: World) {
  for (const [name, additionalGuests] of Object.entries(PRIVATE_GUESTS)) {
    const guest = { _id: sampleId('private guest', name), name, additionalGuests, isCheckedIn: name === 'Kiri Ota' };
    world.privateGuests.push({ ...guest, eventId: eventIdOf('neon-harbour') });
  }
}

function addVisits(world: World) {
  for (const { _id, status } of world.events.values()) {
    if (status === 'live') world.pageVisits.set(_id, 37 + 19 * heldTickets(world, _id).length);
  }
}

function addTrackingLinks(world: World) {
  const add = (url: string, value: string, type: TrackingLink['type'], clicks: number, accountId?: Id) =>
    world.trackingLinks.push({ eventId: eventIdOf(url), value, type, clicks, accountId });
  add('neon-harbour', 'insta', 'custom', 1500);
  add('neon-harbour', 'lola', 'host', 86, accountIdOf('lola'));
  add('neon-harbour', DEFAULT_VEXO_TRACKING_LINK, 'default', 412);
  add('neon-harbour', 'last-tickets', 'textBlast', 143);
  add('by-request', 'j-friends', 'host', 24, accountIdOf('jules'));

  const sources = ['insta', 'insta', DEFAULT_VEXO_TRACKING_LINK, undefined, 'insta', 'last-tickets', undefined, 'lola'];
  for (const [index, { cartId = '', isTapToPayOrder }] of validOrders(world, eventIdOf('neon-harbour')).entries()) {
    const cart = world.carts.get(cartId);
    if (cart && !isTapToPayOrder) cart.trackingLink = sources[index % sources.length];
  }
}
