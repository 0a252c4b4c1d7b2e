import { FRIDAY, lasting, onNext, SATURDAY } from '../dates';
import { sampleId } from '../ids';
import { ferryHouse, glasshouse, rooftop, velvetHall } from '../places';
import { defineEvent } from './defineEvent';

export const secretGarden = () =>
  defineEvent('secret-garden', {
    name: 'Secret Garden',
    shortDescription: 'Dinner among orchids, then the plants get loud',
    description:
      'You know the word, so you know the rest: wear green, come hungry, and leave the glasshouse as you found it.',
    ...lasting(onNext(SATURDAY, 20, { weeks: 2 }), 6),
    ...glasshouse,
    accentColor: '#7FB069',
    eventTitleFont: 'Cormorant',
    passwordEnabled: true,
    password: 'moonflower',
    displayOnThirdPartySites: false,
    tickets: [
      { name: 'Dinner and dancing', price: 64, quantityAvailable: 36, purchaseLimit: 4 },
      { name: 'Dancing only', price: 22, quantityAvailable: 120, purchaseLimit: 6 },
    ],
  });

export const rooftopRsvp = () =>
  defineEvent('rooftop-rsvp', {
    name: 'Rooftop Season Opener',
    shortDescription: 'Free spritz until the sun is gone',
    description: 'The chairs are out, the speakers are up, the first round is ours. Say yes so we buy enough ice.',
    ...lasting(onNext(FRIDAY, 17, { weeks: 1 }), 5),
    ...rooftop,
    accentColor: '#FF8552',
    isRSVPEvent: true,
    tickets: [{ name: 'RSVP', price: 0, quantityAvailable: 150, purchaseLimit: 1 }],
  });

export const byRequest = () =>
  defineEvent('by-request', {
    name: 'By Request Only',
    shortDescription: 'You send a song, we build the night from it',
    description: 'Thirty people, thirty songs, one very patient DJ. We read every answer and reply within a day.',
    ...lasting(onNext(FRIDAY, 20, { weeks: 2 }), 4),
    ...velvetHall,
    accentColor: '#8A7CFF',
    eventTitleFont: 'Unbounded',
    isRSVPEvent: true,
    isApprovalOnlyRSVPEvent: true,
    questions: [
      {
        fieldId: sampleId('question', 'by-request song'),
        type: 'input',
        prompt: 'Which song has to be played?',
        required: true,
      },
    ],
    tickets: [{ name: 'RSVP', price: 0, quantityAvailable: 30, purchaseLimit: 1, approvalRequired: true }],
  });

const supperQuestion = (name: string) => sampleId('question', `quayside-supper ${name}`);

export const quaysideSupper = () =>
  defineEvent('quayside-supper', {
    name: 'Quayside Supper',
    shortDescription: 'Twenty seats, five courses, one guest cook',
    description:
      'We seat strangers beside each other, so tell us a little about yourself. You pay only if there is a chair for you.',
    ...lasting(onNext(FRIDAY, 19, { weeks: 3 }), 4),
    ...ferryHouse,
    accentColor: '#E9B44C',
    eventTitleFont: 'Cormorant',
    questions: [
      { fieldId: supperQuestion('link'), type: 'input', prompt: 'Where can we read about you?', required: false },
      { fieldId: supperQuestion('diet'), type: 'input', prompt: "Is there anything you don't eat?", required: false },
      {
        fieldId: supperQuestion('dish'),
        type: 'file_upload',
        prompt: 'Show us a dish you are proud of',
        required: false,
      },
    ],
    tickets: [{ name: 'Seat', price: 48, quantityAvailable: 20, purchaseLimit: 4, approvalRequired: true }],
  });
