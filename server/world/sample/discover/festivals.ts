import { lasting, onNext, SATURDAY } from '../dates';
import { defineEvent } from '../events/defineEvent';
import { groupIdOf } from '../ids';
import { place } from '../places';

const paradeGround = place('The Parade Ground', '10 South Street, Governors Island, NY 11231', 40.6895, -74.0165);
const fortMeadow = place('Fort Meadow', '210 New York Avenue, Staten Island, NY 10305', 40.6051, -74.0561);

const weekend = (weeks: number) => ({
  groupId: groupIdOf('pier-sessions'),
  parentCategory: 'Festival' as const,
  subCategory: 'Festival' as const,
  ...lasting(onNext(SATURDAY, 12, { weeks }), 34),
});

export const lawnService = () =>
  defineEvent('lawn-service', {
    name: 'Lawn Service',
    shortDescription: 'Twelve bands, two days, one enormous lawn',
    description:
      'Bring a blanket and somebody to share it with. Music from noon, water is free, and the ferry home runs until the last encore is over.',
    ...weekend(1),
    ...paradeGround,
    accentColor: '#FFC933',
    tickets: [
      { name: 'Both days', price: 90, quantityAvailable: 900, purchaseLimit: 8 },
      { name: 'Saturday', price: 45, quantityAvailable: 400, purchaseLimit: 8 },
      { name: 'Sunday', price: 45, quantityAvailable: 400, purchaseLimit: 8 },
    ],
  });

export const tentsAndTambourines = () =>
  defineEvent('tents-and-tambourines', {
    name: 'Tents & Tambourines',
    shortDescription: 'Folk by day, fires by night, porridge at seven',
    description:
      'A weekend of songs that everybody half remembers. Sleep under canvas or take the last bus; the marshmallows are on us.',
    ...weekend(2),
    ...fortMeadow,
    accentColor: '#FF7A45',
    tickets: [
      { name: 'Weekend', price: 90, quantityAvailable: 500, purchaseLimit: 6 },
      { name: 'Weekend with a tent', price: 150, quantityAvailable: 80, purchaseLimit: 2 },
    ],
  });
