import type { Playlist } from '../../home/records';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, groupIdOf } from '../ids';
import { scene } from '../pictures';

type Row = Pick<Playlist, 'slug' | 'title' | 'description' | 'accentColor' | 'curator'> &
  Partial<Playlist> & { events: string[] };

const harbourNights = { groupId: groupIdOf('harbour-nights') };

const rows = (): Row[] => [
  {
    slug: 'rooftops',
    title: 'Up on the Roof',
    description: 'Open skies, long views and the last of the light. Bring a jacket for the way home.',
    accentColor: '#3b1240',
    curator: { accountId: accountIdOf('vera') },
    events: [
      'rooftop-rsvp',
      'moon-over-red-hook',
      'oyster-hour',
      'first-light',
      'taco-regatta',
      'gelato-after-dark',
      'river-run-social',
      'beacon',
    ],
  },
  {
    slug: 'everywhere',
    title: 'Worth the Journey',
    description: 'Nights that people cross the country for.',
    accentColor: '#0a1f4d',
    displayGlobally: true,
    curator: harbourNights,
    events: ['paper-lanterns', 'velvet-hour', 'slow-boats', 'kaleidoscope', 'lake-walk', 'night-owls'],
  },
  {
    slug: 'odds-and-ends',
    title: 'Odds and Ends for Curious People',
    description: 'Too good to leave out, too strange to file anywhere else.',
    accentColor: 'none',
    thumbnailImage: '',
    backgroundImage: '',
    mobileBackgroundImage: '',
    curator: { groupId: groupIdOf('low-tide-collective') },
    events: ['knots-for-beginners', 'tinned-fish-club', 'second-look'],
  },
  {
    slug: 'sc-picks',
    title: 'Bring Your People',
    description: 'Better with a crowd of your own. Share one of these, and earn on every ticket.',
    accentColor: '#26104f',
    curator: harbourNights,
    events: ['neon-harbour', 'kinetic', 'mirrorball-motel'],
  },
];

export function addPlaylists(world: World) {
  for (const { events, ...row } of rows()) {
    world.playlists.set(row.slug, {
      thumbnailImage: scene(row.slug, 'square'),
      backgroundImage: scene(row.slug, 'tall'),
      mobileBackgroundImage: scene(row.slug, 'tall'),
      displayGlobally: false,
      eventIds: events.map(eventIdOf),
      views: 0,
      ...row,
    });
  }
}
