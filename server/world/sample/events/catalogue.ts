import { setDay } from 'date-fns';
import { inDays, lasting, MONDAY, SUNDAY } from '../dates';
import { lowTide } from '../organizations';
import { blueDoor, boathouse, dryDock, engineRoom, glasshouse, rooftop, velvetHall } from '../places';
import { defineEvent } from './defineEvent';

type Place = typeof blueDoor;
/** Address, name, line under it, days from today, hour, price, accent colour, place. */
type Row = [string, string, string, number, number, number, string, Place];

const upcoming: Row[] = [
  [
    'moon-over-red-hook',
    'Moon over Red Hook',
    'Telescopes, tea and a very patient astronomer',
    3,
    20,
    12,
    '#9DB4C0',
    glasshouse,
  ],
  ['dumpling-league', 'Dumpling League', 'Eight cooks, one steamer, you vote', 5, 18, 28, '#E63946', blueDoor],
  ['vinyl-swap', 'Vinyl Swap & Spin', 'Bring ten records, leave with eleven', 9, 14, 8, '#F4A259', engineRoom],
  [
    'silent-cinema',
    'Silent Cinema, Loud Piano',
    'Films from 1926 with a pianist who was not there',
    12,
    20,
    16,
    '#D9D9D9',
    velvetHall,
  ],
  ['cold-water-club', 'Cold Water Club', 'Sauna, river, soup, repeat', 16, 9, 22, '#48BFE3', boathouse],
  ['open-deck-monday', 'Open Deck Monday', 'Three records each, no egos', 20, 19, 5, '#FF5D8F', engineRoom],
  ['clay-and-wine', 'Clay & Wine', 'You make the cup, then you fill it', 24, 18, 46, '#BC6C25', glasshouse],
  ['river-run-social', 'River Run Social', 'Five easy kilometres to a long breakfast', 30, 8, 0, '#80ED99', rooftop],
  [
    'stand-up-sit-down',
    'Stand Up, Sit Down',
    'Seven comedians and one very small stage',
    36,
    20,
    14,
    '#FFD166',
    blueDoor,
  ],
  ['ink-and-echo', 'Ink & Echo', 'Poets draw, illustrators read', 43, 19, 10, '#B8B8FF', velvetHall],
  ['harbour-prom', 'The Grown-Up Prom', 'The dress code is the one you were denied', 52, 20, 40, '#F72585', boathouse],
  ['first-light', 'First Light', 'A dance floor that opens at sunrise', 61, 5, 18, '#FFB703', rooftop],
];

const past: Row[] = [
  ['soup-kitchen-disco', 'Soup Kitchen Disco', 'Minestrone and mirror balls', -9, 19, 15, '#EE6C4D', engineRoom],
  ['paper-boats', 'Paper Boats', 'A regatta for all ages and no sailors', -33, 15, 0, '#3A86FF', boathouse],
  ['night-market', 'Night Market on Pier 5', 'Forty stalls, one good smell', -71, 18, 5, '#FFBE0B', dryDock],
  ['storm-tide', 'Storm Tide', 'An open-air set that the weather took', -98, 17, 30, '#6C757D', rooftop],
  ['quiet-plain', 'Untitled Gathering', '', -126, 19, 12, 'none', blueDoor],
  ['porch-songs', 'Porch Songs', 'Banjo, lemonade, a dog named Gravy', -168, 17, 10, '#90BE6D', glasshouse],
  ['roller-hearts', 'Roller Hearts', 'Eight wheels and a slow song', -214, 20, 20, '#FF70A6', dryDock],
  ['tin-ceiling', 'Under the Tin Ceiling', 'Brass band in a very small bar', -283, 21, 12, '#C9A227', blueDoor],
  ['spring-thaw', 'Spring Thaw', 'Coats off, windows open', -341, 18, 18, '#99D98C', glasshouse],
  ['ghost-lights', 'Ghost Lights', 'A haunted theatre, mostly friendly', -425, 20, 24, '#7B2CBF', velvetHall],
  ['sunday-supper-club', 'Sunday Supper Club', 'One table, twenty strangers', -498, 18, 55, '#A44A3F', engineRoom],
  ['summer-static', 'Summer Static', 'Radio hits from a station that never was', -560, 16, 26, '#00BBF9', rooftop],
  [
    'leap-day-ball',
    'The Extra Day Ball',
    'Twenty-four hours that nobody had planned for',
    -655,
    20,
    35,
    '#E0AAFF',
    velvetHall,
  ],
];

export const catalogueRows = [...upcoming, ...past];

/** The weekdays that stand in the events' names. */
const WEEKDAYS: Record<string, typeof MONDAY> = { 'open-deck-monday': MONDAY, 'sunday-supper-club': SUNDAY };

function startOf(url: string, days: number, hour: number) {
  const start = inDays(days, hour);
  return url in WEEKDAYS ? setDay(start, WEEKDAYS[url]) : start;
}

/** What else happens in town. */
export const catalogue = () =>
  catalogueRows.map(([url, name, shortDescription, days, hour, price, accentColor, place]) =>
    defineEvent(url, {
      name,
      shortDescription,
      description: shortDescription && `${shortDescription}. Everybody is welcome; come early, the room is small.`,
      groupId: lowTide._id,
      ...lasting(startOf(url, days, hour), 4),
      ...place,
      accentColor,
      ...(url === 'quiet-plain' && { flyer: '' }),
      ...(url === 'silent-cinema' && { youtubeLink: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ' }),
      tickets: [{ name: 'Entry', price, quantityAvailable: 150, purchaseLimit: 10 }],
    }),
  );
