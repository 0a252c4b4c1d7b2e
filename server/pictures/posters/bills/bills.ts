import type { Face } from '../../lettering';
import { CENTRE, HEIGHT, WIDTH } from '../canvas';
import { backdrops } from './backdrops';
import * as food from './food';
import { layouts, type Words } from './layouts';
import { type Motif, placed, rect } from './shapes';
import * as things from './things';

type Bill = [
  /** A slash breaks the line. */
  title: string,
  motif: Motif,
  layout: keyof typeof layouts,
  face: Face,
  backdrop: keyof typeof backdrops,
  ground: string,
  pattern: string,
  ink: string,
];

// biome-ignore format: a table
const BILLS: Record<string, Bill> = {
  'oyster-hour': ['Oyster Hour', food.oysters, 'arched', 'serif', 'waves', '#0e4650', '#12545f', '#f4efe2'],
  'midnight-noodles': ['MIDNIGHT/NOODLES', food.noodles, 'below', 'odd', 'disc', '#0d0b1a', '#241a4a', '#ffe2a0'],
  'great-slice-off': ['THE GREAT/SLICE-OFF', food.pizza, 'around', 'slanted', 'checks', '#fff6e8', '#fbd9cf', '#c21f16'],
  'taco-regatta': ['Taco/Regatta', food.taco, 'above', 'round', 'rays', '#f0348a', '#f7559f', '#fff7d6'],
  'orange-wine-fair': ['Orange Wine Fair', food.wine, 'beside', 'serifItalic', 'horizon', '#f9dcc0', '#f3c29a', '#3a1d12'],
  'claws-out': ['CLAWS OUT', food.crab, 'above', 'wide', 'awning', '#f7f3ea', '#cfe2f3', '#14213d'],
  'hot-sauce-derby': ['HOT SAUCE/DERBY', food.chilli, 'below', 'slanted', 'rays', '#ffd400', '#ffe352', '#1b1208'],
  'gelato-after-dark': ['Gelato/after dark', food.gelato, 'around', 'round', 'stars', '#2a1245', '#b79be0', '#ffd3e2'],
  'omakase-for-twelve': ['OMAKASE/FOR TWELVE', food.sushi, 'below', 'wideLight', 'plain', '#efe8da', '#efe8da', '#1a1512'],
  'martini-library': ['THE MARTINI/LIBRARY', food.martini, 'above', 'deco', 'frame', '#0f2e26', '#d9c27a', '#f0e2b0'],
  'sourdough-school': ['SOURDOUGH SCHOOL', food.loaf, 'arched', 'condensed', 'dots', '#9cb8a0', '#a9c3ac', '#2e1c0c'],
  'first-cup': ['FIRST CUP', food.coffee, 'beside', 'grotesk', 'plain', '#3b2114', '#3b2114', '#e8b98a'],
  'cheese-cave': ['The Cheese/Cave', food.cheese, 'above', 'serif', 'arch', '#5c1a2b', '#2b0b14', '#ffe27a'],
  'steins-and-brass': ['Steins/& Brass', food.stein, 'below', 'round', 'diamonds', '#1f6fd1', '#3583e0', '#fffaf0'],
  'smash-social': ['SMASH/SOCIAL', food.burger, 'around', 'odd', 'plain', '#d3200f', '#d3200f', '#fff3d6'],
  'doughnut-disco': ['DOUGHNUT DISCO', food.doughnut, 'arched', 'wide', 'rings', '#22cfe0', '#58e0ec', '#32127a'],
  'limoncello-lab': ['Limoncello/Lab', food.lemons, 'below', 'serifItalic', 'checks', '#1738a8', '#1d43bb', '#fffbe0'],
  'tinned-fish-club': ['TINNED/FISH CLUB', food.sardines, 'above', 'mono', 'waves', '#ee5a3c', '#f26f52', '#10222e'],
  'foragers-table': ["The Forager's/Table", food.mushrooms, 'below', 'serif', 'stars', '#16271a', '#6f9460', '#f6ead2'],
  'pancakes-at-dawn': ['Pancakes at Dawn', food.pancakes, 'arched', 'round', 'horizon', '#ffb9a3', '#c9b6f2', '#54230c'],
  'melon-fever': ['MELON/FEVER', food.melon, 'around', 'grotesk', 'dots', '#b9f5c8', '#9debb3', '#0d4f29'],
  'bass-weight': ['BASS/WEIGHT', things.speakers, 'above', 'odd', 'rings', '#050506', '#141a0a', '#b6ff3b'],
  'mirrorball-motel': ['MIRRORBALL/MOTEL', things.mirrorball, 'below', 'deco', 'rays', '#4a1fb8', '#5c2fd0', '#fff'],
  'tape-hiss': ['TAPE HISS', things.cassette, 'below', 'mono', 'awning', '#2ec4b6', '#3fd0c2', '#1d1d24'],
  'eighty-eight-keys': ['Eighty-Eight/Keys', things.keys, 'above', 'serifItalic', 'frame', '#14110f', '#8c7a55', '#f7f0df'],
  'tight-five': ['TIGHT FIVE', things.microphone, 'below', 'condensed', 'spotlight', '#8f1420', '#f2a51a', '#fff6dd'],
  'second-look': ['SECOND LOOK', things.eye, 'beside', 'wideLight', 'plain', '#f4f2ee', '#f4f2ee', '#111'],
  'slow-dating': ['Slow Dating', things.snails, 'above', 'round', 'diamonds', '#ffb3c1', '#ffc2cd', '#6e0f2b'],
  'knots-for-beginners': ['KNOTS FOR BEGINNERS', things.lifeRing, 'arched', 'deco', 'awning', '#12264a', '#182f59', '#fffaf0'],
  'bright-ideas': ['BRIGHT/IDEAS', things.bulb, 'around', 'wide', 'dots', '#2b2f38', '#343945', '#fff'],
  beacon: ['BEACON', things.lighthouse, 'below', 'odd', 'stars', '#16244d', '#cdd8ff', '#ffd166'],
  'slow-boats': ['Slow Boats', things.sailboat, 'above', 'serif', 'horizon', '#f4a07a', '#8fcbd1', '#23314f'],
  'night-owls': ['NIGHT OWLS', things.owl, 'arched', 'condensedLight', 'disc', '#1a1420', '#3c2f52', '#f2b134'],
  'kite-day': ['Kite Day', things.kite, 'beside', 'round', 'plain', '#4db5e8', '#4db5e8', '#fff'],
  'big-wheel-ball': ['BIG WHEEL/BALL', things.bigWheel, 'below', 'deco', 'stars', '#5a1846', '#ffd166', '#ffe3ec'],
  zephyr: ['Zephyr', things.balloon, 'below', 'serifItalic', 'rings', '#ffd9a8', '#ffe5c2', '#17686e'],
  'lawn-service': ['LAWN/SERVICE', things.daisy, 'around', 'wide', 'dots', '#2f8f4e', '#35a058', '#fff8dc'],
  'tents-and-tambourines': ['Tents &/Tambourines', things.tent, 'above', 'round', 'stars', '#1d1b4b', '#ffe2a0', '#ffd9a0'],
  'double-feature': ['DOUBLE/FEATURE', food.popcorn, 'above', 'condensed', 'rays', '#1b1b1f', '#2a2a31', '#f2c14e'],
};

/** An illustrated poster, for the events that have one. */
export function drawBill(name: string, print: Pick<Words, 'subtitle' | 'place'>) {
  if (!Object.hasOwn(BILLS, name)) return undefined;
  const [title, motif, layout, face, backdrop, ground, pattern, ink] = BILLS[name];
  const { x = CENTRE, y, scale, set } = layouts[layout];
  return [
    rect(0, 0, WIDTH, HEIGHT, ground),
    backdrops[backdrop](pattern, y),
    placed(x, y, 0, scale, ...motif()),
    set({ ...print, lines: title.split('/'), face, ink }),
  ]
    .flat()
    .join('');
}
