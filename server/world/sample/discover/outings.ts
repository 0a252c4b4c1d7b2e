import type { EventParentCategory, EventSubCategory } from '@/domain';
import { blueDoor, place } from '../places';

const pierHall = place('Pier Hall', '89 South Street, New York, NY 10038', 40.7056, -74.0018);
const pierNine = place('Pier Nine', '9 Columbia Street, Brooklyn, NY 11231', 40.6885, -74.0021);
const oldPier = place('The Old Pier', '25 West Street, New York, NY 10013', 40.7205, -74.0135);
// 3, 12 and 18 miles from the middle of town.
const gantry = place('Gantry Pier', '4-09 47th Road, Long Island City, NY 11101', 40.7425, -73.9625);
const rockaway = place('Rockaway Pier', '116 Beach Channel Drive, Queens, NY 11694', 40.5855, -73.8475);
const yonkers = place('Yonkers Pier', '71 Water Grant Street, Yonkers, NY 10701', 40.9595, -73.8955);
const longWharf = place('Long Wharf', '296 State Street, Boston, MA 02109', 42.3601, -71.0497);

const kind = (parentCategory: EventParentCategory, subCategory: EventSubCategory) => ({ parentCategory, subCategory });
const feast = kind('Festival', 'Food & Drink Festivals');
const cooking = kind('Health / Sports', 'Cooking');
const lesson = kind('Health / Sports', 'Class');
const party = kind('Nightlife', 'Party');
const concert = kind('Nightlife', 'Concert');
const standup = kind('Comedy', 'Standup');
const show = kind('Fashion / Art', 'Art Gallery / Show');
const dating = kind('Social / Community Org.', 'Dating');
const meeting = kind('Business / Brand', 'Networking / Meeting');

const supper = 'pier-nine-supper-club';
const friends = 'friends-of-the-pier';
const sessions = 'pier-sessions';
const pressure = 'pier-pressure';
const cinema = 'old-pier-cinema';
const cabaret = 'pierrot-cabaret';

export type Outing = [
  url: string,
  name: string,
  line: string,
  daysFromNow: number,
  hour: number,
  price: number,
  accentColor: string,
  kind: typeof party,
  place: typeof blueDoor,
  organization: string,
];

// biome-ignore format: a table
export const comingOutings: Outing[] = [
  ['oyster-hour', 'Oyster Hour', 'A dozen on ice, and the tide for company', 1, 17, 45, '#8FD3D0', feast, pierNine, supper],
  ['midnight-noodles', 'Midnight Noodles', 'Broth that has been on since Tuesday', 2, 23, 15, '#FF4B3E', feast, pierHall, friends],
  ['great-slice-off', 'The Great Slice-Off', 'Five boroughs, five ovens, one crown', 3, 13, 15, '#F6B73C', feast, gantry, friends],
  ['taco-regatta', 'Taco Regatta', 'Twelve trucks and a finish line', 4, 12, 0, '#FF5FA2', feast, rockaway, friends],
  ['orange-wine-fair', 'Orange Wine Fair', 'Forty growers, nothing filtered', 5, 16, 45, '#F58634', feast, oldPier, supper],
  ['claws-out', 'Claws Out', 'A crab boil with mallets for everybody', 6, 18, 90, '#FF6B4A', feast, rockaway, supper],
  ['hot-sauce-derby', 'Hot Sauce Derby', 'Ten rounds, and milk costs extra', 7, 15, 15, '#FFD400', feast, yonkers, pressure],
  ['gelato-after-dark', 'Gelato After Dark', 'Flavours that are not for children', 8, 21, 15, '#FFA8C5', feast, gantry, cabaret],
  ['omakase-for-twelve', 'Omakase for Twelve', 'Eighteen courses, no decisions', 9, 19, 300, '#F2765B', feast, pierNine, supper],
  ['martini-library', 'The Martini Library', 'Borrow one, return it empty', 10, 20, 90, '#D9C27A', feast, pierHall, cabaret],
  ['sourdough-school', 'Sourdough School', 'Leave with a loaf and a dependant', 11, 10, 90, '#D99A4E', cooking, pierNine, supper],
  ['first-cup', 'First Cup', 'Nine roasters before nine', 12, 7, 0, '#E8B98A', feast, oldPier, friends],
  ['cheese-cave', 'The Cheese Cave', 'Old wheels, cold cellar, warm bread', 13, 18, 150, '#FFC933', feast, pierHall, supper],
  ['steins-and-brass', 'Steins & Brass', 'Long tables and a very loud tuba', 14, 17, 45, '#5AA9FF', feast, yonkers, sessions],
  ['smash-social', 'Smash Social', 'Thin patties, thick company', 15, 13, 15, '#FF9F1C', feast, gantry, friends],
  ['doughnut-disco', 'Doughnut Disco', 'Fried at ten, danced off by two', 16, 22, 15, '#FF7AC6', feast, pierHall, pressure],
  ['limoncello-lab', 'Limoncello Lab', 'Peel, pour, wait a month', 18, 18, 45, '#FFE14D', cooking, pierNine, supper],
  ['tinned-fish-club', 'Tinned Fish Club', 'The best of the sea, five years later', 20, 19, 45, '#4FC3E8', feast, oldPier, supper],
  ['foragers-table', "The Forager's Table", 'Everything was found this morning', 22, 18, 150, '#E5533D', cooking, yonkers, supper],
  ['pancakes-at-dawn', 'Pancakes at Dawn', 'For early birds and very late ones', 24, 6, 0, '#FFB454', cooking, oldPier, cinema],
  ['melon-fever', 'Melon Fever', 'Cold slices, long spoons, loud shirts', 26, 14, 15, '#FF5370', feast, rockaway, friends],
  ['bass-weight', 'Bass Weight', 'A wall of speakers, built by hand', 2, 22, 45, '#B6FF3B', party, pierHall, pressure],
  ['mirrorball-motel', 'Mirrorball Motel', 'Check in at ten, no checking out', 6, 22, 45, '#C9A7FF', party, oldPier, cabaret],
  ['tape-hiss', 'Tape Hiss', 'Four bands, one take each', 9, 20, 15, '#2EC4B6', concert, gantry, sessions],
  ['eighty-eight-keys', 'Eighty-Eight Keys', 'One piano at the end of the boards', 13, 19, 90, '#E8DCC4', concert, pierHall, sessions],
  ['tight-five', 'Tight Five', 'Twelve comics against a kitchen timer', 4, 20, 15, '#FFCF3F', standup, pierNine, cabaret],
  ['second-look', 'Second Look', 'New pictures that look back', 17, 18, 0, '#6C8CFF', show, oldPier, cinema],
  ['slow-dating', 'Slow Dating', 'Three conversations, no bell', 19, 19, 45, '#FF4D6D', dating, gantry, cabaret],
  ['knots-for-beginners', 'Knots for Beginners', 'Six knots, one of them useful', 21, 11, 15, '#FF7043', lesson, rockaway, friends],
  ['bright-ideas', 'Bright Ideas', 'Five-minute talks and a long bar', 23, 18, 0, '#FFE066', meeting, blueDoor, sessions],
  ['beacon', 'Beacon', 'Dance until the lamp goes out', 5, 21, 45, '#FFD166', party, longWharf, pressure],
  ['slow-boats', 'Slow Boats', 'Folk songs under sail', 12, 17, 15, '#F4845F', concert, longWharf, sessions],
  ['night-owls', 'Night Owls', 'The museum, after the guards went home', 19, 21, 15, '#F2B134', show, longWharf, cinema],
];

// biome-ignore format: a table
export const pastOutings: Outing[] = [
  ['kite-day', 'Kite Day', 'Bring string, we bring wind', -20, 12, 0, '#5BC0EB', lesson, rockaway, friends],
  ['big-wheel-ball', 'Big Wheel Ball', 'A waltz for every turn', -55, 20, 45, '#FF8FAB', party, oldPier, cabaret],
  ['zephyr', 'Zephyr', 'A party wherever the balloon came down', -140, 16, 15, '#FF9770', party, oldPier, 'harbour-nights'],
  ['double-feature', 'Double Feature', 'Two films, one bucket', 0, 0, 15, '#FF595E', show, blueDoor, cinema],
];

export const SOLD_OUT = [
  'omakase-for-twelve',
  'martini-library',
  'sourdough-school',
  'cheese-cave',
  'foragers-table',
  'eighty-eight-keys',
  'slow-dating',
];
