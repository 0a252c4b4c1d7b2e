import { eventById } from '../../events/events';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, sampleId } from '../ids';
import { face } from '../pictures';

const ARTISTS = ['Noor Haddad', 'Juno Reyes', 'The Late Ferries', 'Odile', 'Sunken Garden'];

const portrait = (name: string) => face(name.toLowerCase().replaceAll(' ', '-'));

/** One night has all five favourite artists on its bill. Spotify has pictures of two of them. */
export function addSpotify(world: World) {
  const taste = {
    artists: ARTISTS.map((name, index) => ({ name, image: index < 2 ? portrait(name) : undefined })),
    genres: ['Jazz', 'Disco', 'Bass', 'Folk', 'Brass', 'Piano', 'Trio', 'Torch Songs'],
  };
  world.standInSpotify.taste = taste;
  world.spotifyLinks.set(accountIdOf('ada'), { accessToken: 'sample', taste });
  eventById(world, eventIdOf('mirrorball-motel')).lineup = ARTISTS.map((name) => ({
    id: sampleId('act', name),
    name,
    link: '',
    avi: portrait(name),
  }));
}
