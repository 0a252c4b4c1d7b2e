import { getWebOrigins } from '@/domain';
import { inDays, lasting } from '../dates';
import { defineEvent } from '../events/defineEvent';
import { lowTide } from '../organizations';
import { engineRoom, velvetHall } from '../places';

const film = (name: string) => `${getWebOrigins().production}/films/${name}.mp4`;

export const kinetic = () =>
  defineEvent('kinetic', {
    name: 'Kinetic',
    shortDescription: 'Forty pendulums and a drum machine',
    description: 'A room of swinging lights, set going at ten. They fall out of step, and so will you.',
    groupId: lowTide._id,
    ...lasting(inDays(8, 22), 6),
    ...engineRoom,
    accentColor: '#3DF5C6',
    videoFlyer: film('kinetic'),
    publicSharecutOffer: '10% per order',
    tickets: [{ name: 'Entry', price: 15, quantityAvailable: 300, purchaseLimit: 10 }],
  });

export const kaleidoscope = () =>
  defineEvent('kaleidoscope', {
    name: 'Kaleidoscope',
    shortDescription: 'Live visuals on every wall',
    description: 'Three projectors, twelve mirrors and a band that plays what it sees.',
    groupId: lowTide._id,
    ...lasting(inDays(15, 21), 5),
    ...velvetHall,
    accentColor: '#FF6FD8',
    subCategory: 'Concert',
    videoFlyer: film('kaleidoscope'),
    tickets: [{ name: 'Entry', price: 45, quantityAvailable: 220, purchaseLimit: 10 }],
  });
