export type Song = { name: string; artist: string; albumCover: string; previewLink: string; link: string };
type Film = { title: string; link: string; thumbnail?: string };

/** What stands in for the catalogues of Spotify and YouTube. */
export const mediaTables = () => ({
  songs: [] as Song[],
  films: [] as Film[],
});
