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
  ...group,
});

export const harbourNights = organization('harbour-nights', {
  name: 'Harbour Nights',
  bio: 'Late dances, long tables and small stages along the East River since 2016.',
  verified: true,
});

export const lowTide = organization('low-tide-collective', {
  name: 'Low Tide Collective',
  bio: 'Film, food, poetry and whatever the tide brings in.',
  tapToPayState: 'not setup',
});

/** So new that it has neither a picture nor a handle. */
export const smallHours = organization('small-hours', {
  name: 'Small Hours',
  bio: '',
  aviLocation: '',
  header: '',
  tapToPayState: 'not setup',
  instagram: '',
  twitter: '',
});

export const organizations = [harbourNights, lowTide, smallHours];
