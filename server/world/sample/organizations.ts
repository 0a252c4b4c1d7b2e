import type { Group } from '../groups/records';
import { sampleId } from './ids';
import { emblem, panorama } from './pictures';

const organization = (url: string, group: Pick<Group, 'name' | 'bio'> & Partial<Group>): Group => ({
  _id: sampleId('group', url),
  url,
  aviLocation: emblem(url),
  header: panorama(url),
  verified: false,
  country: 'US',
  currency: 'USD',
  tapToPayState: 'enabled',
  instagram: url.replaceAll('-', ''),
  twitter: url.replaceAll('-', '_'),
  contactEmail: `hello@${url}.example`,
  website: '',
  links: [],
  displayAttendeeCount: true,
  connectId: `acct_${sampleId('group', url).slice(-16)}`,
  canAcceptPayments: true,
  canInitiatePayouts: true,
  needsStripeOnboarding: false,
  ...group,
});

const notOnboarded = {
  connectId: undefined,
  canAcceptPayments: false,
  canInitiatePayouts: false,
  needsStripeOnboarding: true,
};

export const harbourNights = organization('harbour-nights', {
  name: 'Harbour Nights',
  bio: 'Late dances, long tables and small stages along the East River since 2016.',
  verified: true,
  smsNumber: '+12125550100',
  website: 'https://harbour-nights.example',
  links: [
    { title: 'Getting here by ferry', url: 'https://harbour-nights.example/ferry' },
    { title: 'Lost and found', url: 'https://harbour-nights.example/lost-and-found' },
  ],
});

export const lowTide = organization('low-tide-collective', {
  name: 'Low Tide Collective',
  bio: 'Film, food, poetry and whatever the tide brings in.',
  smsNumber: '+12125550101',
  tapToPayState: 'not setup',
});

export const gleisNeun = organization('gleis-neun', {
  name: 'Gleis Neun',
  bio: 'Techno and cake in a disused railway arch in Berlin.',
  country: 'DE',
  currency: 'EUR',
  tapToPayState: 'not setup',
  ...notOnboarded,
});

export const greatLakes = organization('great-lakes-social', {
  name: 'Great Lakes Social',
  bio: "Toronto's biggest small gatherings, always within sight of the water.",
  country: 'CA',
  currency: 'CAD',
  tapToPayState: 'not setup',
});

const bare = {
  bio: '',
  aviLocation: '',
  header: '',
  tapToPayState: 'not setup',
  instagram: '',
  twitter: '',
  ...notOnboarded,
} as const;

/** So new that it has neither a picture nor a handle. */
export const smallHours = organization('small-hours', { ...bare, name: 'Small Hours' });

/** So new that it hasn't even an address. */
export const cornerTable = organization('corner-table', { ...bare, name: 'Corner Table', url: '' });

export const pierOrganizations = [
  ['pier-sessions', 'Pier Sessions', 'Live sets at the far end of the boards.'],
  ['pier-nine-supper-club', 'Pier Nine Supper Club', 'What the boats bring in, at one long table.'],
  ['friends-of-the-pier', 'Friends of the Pier', 'Neighbours who keep the lights on by throwing parties.'],
  ['pier-pressure', 'Pier Pressure', 'Drum and bass for people who said they would stay home.'],
  ['old-pier-cinema', 'Old Pier Cinema', 'Films on a sail, blankets on us.'],
  ['pierrot-cabaret', 'Pierrot Cabaret', 'Sad clowns, happy hours.'],
].map(([url, name, bio]) => organization(url, { name, bio, tapToPayState: 'not setup' }));

export const organizations = [
  harbourNights,
  lowTide,
  smallHours,
  gleisNeun,
  greatLakes,
  cornerTable,
  ...pierOrganizations,
];
