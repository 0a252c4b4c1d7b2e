import { line } from '../lettering';
import { randomFor } from '../random';
import type { Drawing } from '../render';
import { defs, element, group, linear, radial, rect } from '../svg';
import * as motifs from './motifs';
import { type Motif, SIDE } from './motifs';

/** The ground runs from its first colour to its second. A playlist's cover carries its words. */
type Scene = [motif: Motif, ground: [string, string], inks: string[], words?: string[]];

// biome-ignore format: one scene a line
const scenes: Record<string, Scene> = {
  'food-and-drink': [motifs.citrus, ['#8a2b0e', '#4d1405'], ['#ff8a1f', '#ff5a3c', '#f5b51b']],
  parties: [motifs.lights, ['#22062e', '#5b1470'], ['#ff3d8f', '#38c6ff', '#b98cff']],
  electronic: [motifs.signal, ['#040b24', '#0b2a6b'], ['#27e1ff', '#3d7bff', '#7a5bff', '#3d7bff']],
  'live-music': [motifs.records, ['#b01e45', '#520a20'], ['#ffb45c', '#ff5d73', '#f3e9d6']],
  comedy: [motifs.bricks, ['#2b0808', '#170404'], ['#a3301f', '#8a2418', '#c24a2c']],
  'arts-and-culture': [motifs.tiles, ['#17335c', '#0c1c36'], ['#e4572e', '#f2b632', '#2f7fc1', '#e9dcc3']],
  outdoors: [motifs.hills, ['#3d2a6b', '#ffb36b'], ['#ffe9b0', '#8d3a72', '#5c2a4d', '#3a1a3a', '#1d0b26']],
  dating: [motifs.hearts, ['#8c1548', '#45081f'], ['#ff4f7e', '#ff8fa8', '#d81b54']],
  workshops: [motifs.weave, ['#2e230a', '#1c1505'], ['#d9a23a', '#b5652b', '#7d8a3c']],
  wellness: [motifs.ripples, ['#0f6b6e', '#06282e'], ['#8ff0dc', '#5cc8e0']],
  networking: [motifs.constellation, ['#1f2159', '#0b0c26'], ['#8f9bff', '#ffd166', '#6be3ff']],
  festivals: [motifs.bunting, ['#14452b', '#082114'], ['#ff6b4a', '#ffc93c', '#4cc9b0', '#f58fb9']],
  trending: [motifs.lights, ['#4a0a2a', '#c2381c'], ['#ffb45c', '#ff2e7e', '#ffe0a8']],
  'for-you': [motifs.ripples, ['#4b1d9e', '#1a0940'], ['#ff7ac6', '#9db4ff']],
  'spotify-taste': [motifs.signal, ['#03130a', '#0a3d20'], ['#1db954', '#7be495', '#1db954', '#0f8a6b']],
  rooftops: [motifs.skyline, ['#3b1d6b', '#ff9a5c'], ['#ffdf9e', '#a8447a', '#6b2760', '#3b1240', '#1d0b26'], ['up on', 'the roof']],
  everywhere: [motifs.constellation, ['#0a1f4d', '#03081a'], ['#5ca8ff', '#fff', '#ffb45c'], ['worth the', 'journey']],
  'sc-picks': [motifs.lights, ['#12062b', '#3d1a8a'], ['#00ccff', '#aa00ff', '#ff7ac6'], ['bring your', 'people']],
};

const HEIGHTS: Record<string, number> = { short: 280, tall: 680, square: SIDE };

/** The picture of a category or a playlist, as a card, a header or a square. */
export function drawScene(name: string, shape: string): Drawing | undefined {
  if (!Object.hasOwn(scenes, name) || !Object.hasOwn(HEIGHTS, shape)) return undefined;
  const [motif, [top, bottom], inks, words = []] = scenes[name];
  const height = HEIGHTS[shape];
  const sheet = rect(0, 0, SIDE, SIDE, 'url(#ground)') + motif(randomFor(`scene ${name}`), inks).join('');
  // The app writes in white across the middle.
  const shade = element('ellipse', { cx: SIDE / 2, cy: height / 2, rx: 620, ry: 420, fill: 'url(#shade)' });
  const title = words.map((text, row) =>
    line('serifItalic', text, { x: 70, y: 230 + row * 190, size: 230, fill: '#fff' }),
  );
  return {
    width: SIDE,
    height,
    grain: 0.12,
    svg: [
      defs(
        linear('ground', [
          [0, top],
          [1, bottom],
        ]),
        // A header has its buttons at the top, and its words near the bottom.
        linear('top', [
          [0, '#000', 0.65],
          [0.5, '#000', 0.1],
          [1, '#000', 0.55],
        ]),
        radial('shade', [
          [0, '#000', 0.7],
          [0.45, '#000', 0.5],
          [1, '#000', 0],
        ]),
      ),
      group({ transform: `translate(0 ${(height - SIDE) / 2})` }, sheet),
      shape === 'tall' ? rect(0, 0, SIDE, height, 'url(#top)') : '',
      ...(shape === 'square' ? title : [shade]),
    ].join(''),
  };
}
