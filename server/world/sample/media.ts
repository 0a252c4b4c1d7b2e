import { paletteOf } from '../pictures/pictures';
import type { World } from '../world';
import flyerLooks from './flyerLooks.json';
import { panorama, poster, songFile } from './pictures';

const song = (name: string, artist: string, cover?: string) => ({
  name,
  artist,
  albumCover: cover ? poster(cover) : '',
  previewLink: songFile(name.toLowerCase().replaceAll(' ', '-')),
  link: `https://open.spotify.com/search/${encodeURIComponent(name)}`,
});

// The links lead to open films, which anybody may embed.
const film = (title: string, id: string, thumbnail?: string) => ({
  title,
  link: `https://www.youtube.com/watch?v=${id}`,
  thumbnail,
});

/** What an organizer can find for an event's page: songs, films, and the public posters as stock pictures. */
export function addMedia(world: World) {
  world.songs.push(
    song('Harbour Lights', 'Marisol Vey', 'neon-harbour'),
    song('Safe Harbour', 'The Late Ferries', 'tuesday-jazz'),
    song('Night Swim', 'Harbour Master'),
    song('Low Water Lights', 'Marisol Vey', 'neon-harbour'),
    song('Eleven Folds', 'Kiri Ota', 'paper-lanterns'),
    song('Velvet Rope', 'Juno Marsh', 'velvet-hour'),
  );
  world.films.push(
    film('Neon Harbour, the aftermovie', 'aqz-KE-bpKQ', poster('neon-harbour')),
    film(
      'Harbour Nights live at the Boathouse (full set, from the doors to sunrise)',
      'eRsGyueVLvQ',
      panorama('harbour-nights'),
    ),
    film('Last ferry across the harbour', 'R6MlUcmOul8'),
    film('How to fold a paper lantern', 'WhWc3b3KhnY', poster('paper-lanterns')),
  );

  for (const [name, { blurHash, vibrant }] of Object.entries<{ blurHash: string; vibrant?: string }>(flyerLooks)) {
    world.pictureLooks.set(poster(name), { blurHash, palette: paletteOf(vibrant) });
  }
  const listed = [...world.events.values()].filter(
    ({ flyer, status, displayOnThirdPartySites }) =>
      status === 'live' && displayOnThirdPartySites && world.pictureLooks.has(flyer),
  );
  for (const [image, event] of new Map(listed.map((event) => [event.flyer, event]))) {
    const photographer = world.groups.get(event.groupId)?.name ?? '';
    world.stockPictures.push({
      image,
      photographer,
      words: `${event.name} ${event.shortDescription} ${event.subCategory}`,
    });
  }
}
