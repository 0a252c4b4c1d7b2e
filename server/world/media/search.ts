import { hasEveryWord } from '@/domain';
import type { World } from '../world';

export const searchSongs = (world: World, search: string) =>
  world.songs.filter(({ name, artist }) => hasEveryWord(`${name} ${artist}`, search));

export const searchFilms = (world: World, search: string) =>
  world.films.filter(({ title }) => hasEveryWord(title, search));
