import { colord } from 'colord';
import { line } from '../lettering';
import { circle, defs, group, path, radial, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

/** One moment of a video flyer. `time` runs from 0 to 1, where it begins again without a seam. */
type Scene = (time: number, height: number) => string;

const TURN = 2 * Math.PI;

/** Lights on strings of different lengths, which fall out of step and find each other again. */
const pendulums: Scene = (time, height) => {
  const lights = times(26, (index) => {
    const length = height * (0.68 - index * 0.0175);
    const angle = 0.36 * Math.cos(TURN * time * (3 + Math.floor(index / 3)) + (index % 3) * 0.22);
    const [x, y] = [CENTRE + length * Math.sin(angle), length * Math.cos(angle)];
    const colour = colord({ h: 160 + index * 5, s: 95, l: 62 }).toHex();
    const string = path(`M${CENTRE} -20L${x.toFixed(1)} ${y.toFixed(1)}`, 'none', {
      stroke: colour,
      'stroke-width': 2,
      opacity: 0.35,
    });
    return string + circle(x, y, 90, 'url(#halo)') + circle(x, y, 30 - index * 0.5, colour);
  });
  const halo = radial('halo', [
    [0, '#7dfbe0', 0.4],
    [1, '#7dfbe0', 0],
  ]);
  return defs(halo) + rect(0, 0, WIDTH, height, '#04101c') + lights.join('');
};

const SHARDS = ['#ff6fd8', '#ffc93c', '#3813c2', '#26e0ff', '#ff5c39', '#8b3dff', '#fff1f8'];

/** Rings of shards that grow out of the middle, each turning against the next. */
const mirrors: Scene = (time, height) => {
  const rings = times(21, (index) => {
    const age = 20 - index + ((time * 7) % 1);
    const ring = index + Math.floor(time * 7);
    const reach = 9 * 1.29 ** age;
    const shard = path('M0 -1L0.2 -0.72L0 -0.4L-0.2 -0.72Z', SHARDS[ring % 7], {
      stroke: '#1a0638',
      'stroke-width': 0.012,
    });
    const turn = (ring % 7) * 15 + Math.sin(TURN * time + age * 0.7) * 14;
    return times(12, (sector) => group({ transform: `rotate(${sector * 30 + turn}) scale(${reach})` }, shard)).join('');
  });
  return rect(0, 0, WIDTH, height, '#1a0638') + group({ transform: `translate(${CENTRE} ${height * 0.42})` }, ...rings);
};

export const scenes = { kinetic: pendulums, kaleidoscope: mirrors };

const title = (text: string, y: number, fill: string) =>
  line('odd', text, { x: CENTRE, y, width: WIDTH - 2 * MARGIN, align: 'middle', fill });

export const kinetic = () => pendulums(0.06, HEIGHT) + title('KINETIC', 1230, '#fff');
export const kaleidoscope = () =>
  mirrors(0, HEIGHT) + rect(0, 1130, WIDTH, 220, '#1a0638') + title('KALEIDOSCOPE', 1272, '#fff1f8');
