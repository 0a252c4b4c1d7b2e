import type { Song } from '../events/records';

type Film = { title: string; link: string; thumbnail?: string };

/** What stands in for the catalogues of Spotify and YouTube. */
export const mediaTables = () => ({
  songs: [] as Song[],
  films: [] as Film[],
});
