import { addMinutes } from 'date-fns';
import { inDays, instant, lasting, onNext, SATURDAY } from '../dates';
import { face, panorama, poster, songFile } from '../pictures';
import { boathouse } from '../places';
import { defineEvent } from './defineEvent';

const description = `
**One night, two rooms, the whole river for a backdrop.** Neon Harbour returns to the old ferry shed with a sound system built for it and windows that open to the water.

### The night

- **9 PM** Doors, slow disco on the terrace
- **10 PM** The Main Shed opens
- **1:30 AM** Last ferry back to Wall Street, free with your ticket

### Good to know

1. Bring an ID. The bar checks everybody, also your uncle.
2. There is a coat check, and it is never worth the queue in a T-shirt.
3. Photos yes, flashes no.

Food comes from *Little Basin*: skewers, flatbread and a bowl of something green for those who have work on Monday.

The shed is step-free from the pier entrance. If you need a seat with a view of the stage, write to us and it is yours.

> "I came for one song and missed two trains." A guest, last spring

Read more about [getting here by ferry](https://www.ferry.nyc).
`.trim();

const doorTickets = () => [
  { name: 'Terrace', price: 88, quantityAvailable: 1 },
  {
    name: 'Four friends',
    groupName: 'Friends',
    price: 10,
    quantityAvailable: 10,
    purchaseMin: 4,
    sellInMultiples: true,
  },
  // The door lists none of these.
  { name: 'Crew', price: 0 },
  { name: 'Press', price: 10, approvalRequired: true },
  {
    name: 'Morning after',
    price: 12,
    closed: true,
    validity: { validAfter: instant(inDays(1, 12)), validBefore: null },
  },
  { name: 'Soundcheck', price: 12, closed: true, validity: { validAfter: null, validBefore: instant(inDays(-1, 12)) } },
];

export function neonHarbour() {
  const doors = onNext(SATURDAY, 21);
  const at = (minutes: number) => instant(addMinutes(doors, minutes));
  return defineEvent('neon-harbour', {
    name: 'Neon Harbour',
    shortDescription: 'Two rooms of house and disco in the old ferry shed',
    description,
    ...lasting(doors, 5),
    location: boathouse.location,
    venue: boathouse.venue && {
      ...boathouse.venue,
      googlePlaceId: 'the-boathouse',
      images: [panorama('harbour-nights'), panorama('low-tide-collective')],
    },
    accentColor: '#FF2E88',
    enableEventActivity: true,
    publicSharecutOffer: '10% per order',
    song: {
      albumCover: poster('neon-harbour'),
      artist: 'Marisol Vey',
      name: 'Low Water Lights',
      previewLink: songFile('low-water-lights'),
      link: 'https://open.spotify.com/search/low%20water%20lights',
    },
    performanceCategory: 'Music',
    lineup: [
      {
        name: 'Marisol Vey',
        link: 'https://www.instagram.com/marisolvey',
        avi: face('marisol-vey'),
        description: 'Slow-burning house from Lisbon, played from records she cuts herself.',
        time: { start: at(180), end: at(300) },
      },
      {
        name: 'DJ Pontoon',
        link: 'soundcloud.com/djpontoon',
        avi: face('dj-pontoon'),
        time: { start: at(60), end: at(180) },
      },
      { name: 'Ines Calder', link: 'https://www.instagram.com/inescalder', avi: face('ines-calder') },
    ],
    tickets: [
      { name: 'General', price: 18, description: 'Both rooms, all night.', quantityAvailable: 240, purchaseLimit: 10 },
      {
        name: 'VIP',
        price: 58,
        description: 'Own entrance, a seat on the balcony and a drink to begin with.',
        quantityAvailable: 40,
        purchaseLimit: 6,
      },
      {
        name: 'Backstage',
        price: 88,
        description: 'Behind the booth with the people who play.',
        quantityAvailable: 1,
        password: 'backstage',
        isTransferable: false,
      },
      ...doorTickets().map((ticket) => ({ ...ticket, availableForSaleVia: ['tap_to_pay' as const] })),
    ],
  });
}
