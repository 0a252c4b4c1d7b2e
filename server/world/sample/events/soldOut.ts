import { FRIDAY, lasting, onNext, SATURDAY, THURSDAY } from '../dates';
import { engineRoom, velvetHall } from '../places';
import { defineEvent } from './defineEvent';

/** Sold out for good, and its guests keep to themselves. */
export const lastCall = () =>
  defineEvent('last-call', {
    name: 'Last Call at the Anchor',
    shortDescription: 'One final dinner before the old bar closes its doors',
    description:
      'Forty-one years, one bartender, and every bottle has to go. Six courses at a single long table, then the band from opening night.',
    ...lasting(onNext(FRIDAY, 19), 6),
    ...engineRoom,
    accentColor: '#FFFFFF',
    guestlistEnabled: false,
    paymentPlansEnabled: true,
    fees: [],
    tickets: [
      { name: 'Standing room', price: 45, quantityAvailable: 0 },
      { name: 'Seat at the long table', price: 600, quantityAvailable: 0, description: 'Six courses, all drinks.' },
    ],
  });

const waitlist = {
  enabled: true,
  minsToAcceptOffer: 30,
  maxTicketsPerUser: 4,
  maxWaitlistSize: 200,
  minsBeforeEventToStopJoiningWaitlist: 60,
  minsBeforeEventToStopOfferingToWaitlist: 0,
  minsBeforeEventToStopReturns: 30,
  returnable: true,
};

export const velvetHour = () =>
  defineEvent('velvet-hour', {
    name: 'Velvet Hour',
    shortDescription: 'Torch songs and low lamps, sixty seats and a balcony',
    description:
      'Odette Marlowe sings the songs you pretend not to know. Doors close when she starts, and open again when she says so.',
    ...lasting(onNext(THURSDAY, 20, { weeks: 1 }), 4),
    ...velvetHall,
    accentColor: '#B23A6F',
    eventTitleFont: 'Caprasimo',
    subCategory: 'Concert',
    tickets: [
      { name: 'Stalls', price: 32, quantityAvailable: 0, waitlistMetadata: { ...waitlist } },
      { name: 'Balcony', price: 24, quantityAvailable: 0, purchaseLimit: 4, waitlistMetadata: { ...waitlist } },
      {
        name: 'Front table',
        price: 70,
        quantityAvailable: 0,
        purchaseMin: 4,
        sellInMultiples: true,
        waitlistMetadata: { ...waitlist, maxTicketsPerUser: 10 },
      },
    ],
  });

/** Something is left after all, for those who know the word. */
export const backRoom = () =>
  defineEvent('back-room', {
    name: 'The Back Room',
    shortDescription: 'A small set, an unmarked door',
    description: 'The front is full. Ask around: somebody knows the word.',
    ...lasting(onNext(SATURDAY, 22, { weeks: 1 }), 5),
    ...engineRoom,
    accentColor: '#3DDC97',
    eventTitleFont: 'Space Mono',
    tickets: [
      { name: 'Front room', price: 15, quantityAvailable: 0 },
      { name: 'Back room', price: 25, quantityAvailable: 30, password: 'backstage', purchaseLimit: 4 },
    ],
  });
