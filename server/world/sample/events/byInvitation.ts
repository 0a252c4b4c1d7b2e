import { FRIDAY, lasting, onNext, SATURDAY } from '../dates';
import { defineEvent } from '../defineEvent';
import { sampleId } from '../ids';
import { glasshouse, rooftop, velvetHall } from '../places';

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
    tickets: [{ name: 'Request', price: 0, quantityAvailable: 30, purchaseLimit: 1, approvalRequired: true }],
  });
