import type { World } from '../../world';
import { accountIdOf, eventIdOf } from '../ids';
import { scene } from '../pictures';

type Row = [slug: string, title: string, colour: string, subCategories: string[], picks?: string[]];

// biome-ignore format: one category a line
const rows: Row[] = [
  ['food-and-drink', 'food & drink', '#8a2b0e', ['Food & Drink Festivals', 'Cooking']],
  ['parties', 'parties', '#5b1470', ['Party']],
  ['electronic', 'electronic', '#0b2a6b', [], ['kinetic', 'bass-weight', 'warehouse-tba', 'day-shift', 'first-light']],
  ['live-music', 'live music', '#7a1230', ['Concert'], ['vinyl-swap', 'open-deck-monday', 'by-request', 'silent-cinema']],
  ['comedy', 'comedy', '#6e1414', ['Standup'], ['stand-up-sit-down']],
  ['arts-and-culture', 'arts & culture', '#17335c', ['Art Gallery / Show'], ['silent-cinema', 'ink-and-echo']],
  ['outdoors', 'outdoors', '#5c2a4d', [], ['rooftop-rsvp', 'moon-over-red-hook', 'lake-walk']],
  ['dating', 'dating', '#8c1548', ['Dating'], ['harbour-prom']],
  ['workshops', 'workshops', '#4a3a12', ['Class', 'Cooking'], ['clay-and-wine']],
  ['wellness', 'wellness', '#0c4a4e', [], ['cold-water-club', 'river-run-social']],
  ['networking', 'networking', '#1f2159', ['Networking / Meeting']],
  ['festivals', 'festivals', '#14452b', ['Festival']],
];

// Near New York: a full row, a row of nine, and an empty one.
const CAROUSELS: Record<string, string> = {
  'food-and-drink': 'come hungry',
  'live-music': 'played in the room, for the room',
  festivals: 'make a weekend of it',
};

const BASE_83 = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** The blur hash of a picture that is this colour all over. */
function plainBlurHash(colour: string) {
  const value = Number.parseInt(colour.slice(1), 16);
  return `00${[3, 2, 1, 0].map((power) => BASE_83[Math.floor(value / 83 ** power) % 83]).join('')}`;
}

export function addCategories(world: World) {
  for (const [slug, title, primaryColor, subCategories, picks = []] of rows) {
    world.categories.set(slug, {
      slug,
      title,
      internalTag: slug.replaceAll('-', '_'),
      shortImageUrl: scene(slug, 'short'),
      tallImageUrl: scene(slug, 'tall'),
      categorySelectionImageUrl: scene(slug, 'square'),
      blurhash: plainBlurHash(primaryColor),
      primaryColor,
      subCategories,
      eventIds: picks.map(eventIdOf),
      carouselDescription: CAROUSELS[slug],
    });
  }
  // One of Ada's three categories no longer exists.
  const ada = world.accounts.get(accountIdOf('ada'));
  if (ada) ada.selectedTopCategories = ['electronic', 'live_music', 'karaoke'];
}
