import { LOS_ANGELES, lasting, onNext, SATURDAY } from '../dates';
import { sampleId } from '../ids';
import { face, poster } from '../pictures';
import { lakeside } from '../places';
import { defineEvent } from './defineEvent';

const question = (name: string) => sampleId('question', `paper-lanterns ${name}`);

export const paperLanterns = () =>
  defineEvent('paper-lanterns', {
    name: 'Paper Lanterns',
    shortDescription: 'Two days of folding, floating and live strings by the lake',
    description: `Fold a lantern, write something on it, and let it go at dusk.

Workshops run all day on both days. Paper, brushes and patient people are there; children are as welcome as their grandparents. **The lanterns are collected again at night**, so that the lake wakes up clean.`,
    ...lasting(onNext(SATURDAY, 11, { weeks: 1, zone: LOS_ANGELES }), 34),
    timezone: LOS_ANGELES,
    ...lakeside,
    lightmode: true,
    accentColor: '#FFCC00',
    eventTitleFont: 'Cormorant',
    enableEventActivity: true,
    song: {
      albumCover: poster('paper-lanterns'),
      artist: 'Kiri Ota',
      name: 'Eleven Folds',
      previewLink: '',
      link: 'https://open.spotify.com/search/eleven%20folds',
    },
    lineup: [
      {
        name: 'Kiri Ota',
        link: 'https://www.instagram.com/kiriota',
        avi: face('kiri-ota'),
        description: 'Koto and loops, played from a raft in the middle of the lake.',
      },
    ],
    termsOfService: `Lanterns are made of the paper we hand out, and of nothing else.

Nobody goes into the water, not even for a very good photo.

By taking part you agree that your lantern may be shown in our window next year.`,
    questions: [
      { fieldId: question('wish'), type: 'input', prompt: 'What will you write on your lantern?', required: true },
      {
        fieldId: question('workshops'),
        type: 'checkboxes',
        prompt: 'Which folds do you know already?',
        required: false,
        options: ['Lotus', 'Boat', 'None, teach me'],
      },
      {
        fieldId: question('day'),
        type: 'dropdown',
        prompt: 'Which day suits you best?',
        required: false,
        options: ['Saturday', 'Sunday', 'Both'],
      },
      {
        fieldId: question('pattern'),
        type: 'file_upload',
        prompt: 'Bring your own pattern (picture or PDF)',
        required: false,
      },
    ],
    parentCategory: 'Festival',
    subCategory: 'Festival',
    tickets: [
      { name: 'Both days', price: 0, description: 'Come and go as you like.', purchaseLimit: 8 },
      { name: 'Lantern workshop', price: 0, description: 'A seat at the long table.', quantityAvailable: 80 },
    ],
  });
