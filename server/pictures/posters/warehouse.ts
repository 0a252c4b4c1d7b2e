import { letters, line } from '../lettering';
import type { Random } from '../random';
import { group, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

const ACID = '#c6ff00';
const INK = '#0b0c08';

/** Height lines of a place that has no name yet. */
export function warehouse(random: Random) {
  const waves = [random.between(0, 6), random.between(0, 6), random.between(0, 6)];
  const rings = times(30, (ring) => {
    const points = times(121, (index) => {
      const angle = (index / 120) * Math.PI * 2;
      const swell =
        1 +
        0.2 * Math.sin(angle * 2 + waves[0]) +
        0.12 * Math.sin(angle * 3 + waves[1] + ring * 0.09) +
        0.05 * Math.sin(angle * 7 + waves[2] - ring * 0.16);
      const r = (24 + ring * 25) * swell;
      return `${(CENTRE + 40 + Math.cos(angle) * r).toFixed(1)} ${(560 + Math.sin(angle) * r * 1.1).toFixed(1)}`;
    });
    return path(`M${points.join('L')}Z`, 'none', {
      stroke: ACID,
      'stroke-width': ring % 5 === 0 ? 5 : 2,
      opacity: ring % 5 === 0 ? 1 : 0.62,
    });
  });
  const title = letters('mono', 'WAREHOUSE', { x: MARGIN, y: 760, width: WIDTH - 2 * MARGIN });
  const slices = times(9, (index) => {
    const y = 620 + index * 18;
    return group(
      { 'clip-path': `url(#cut${index})` },
      path(title.outline, ACID, { transform: `translate(${[0, 0, 0, 0, 20, 20, 0, 0, 0][index]} 0)` }),
      `<clipPath id="cut${index}"><rect x="0" y="${y}" width="${WIDTH}" height="18.5"/></clipPath>`,
    );
  });
  const hidden = (y: number, widths: number[]) => {
    let x = MARGIN;
    return widths.map((width) => {
      x += width + 14;
      return rect(x - width - 14, y - 34, width, 40, ACID);
    });
  };
  return [
    rect(0, 0, WIDTH, HEIGHT, INK),
    group({}, ...rings),
    rect(0, 606, WIDTH, 188, INK),
    ...slices,
    rect(0, 1040, WIDTH, 310, INK),
    line('mono', 'ADDRESS', { x: MARGIN, y: 1110, size: 30, fill: ACID }),
    ...hidden(1170, [190, 96, 260, 130]),
    ...hidden(1222, [120, 320, 84]),
    line('mono', 'IS ON YOUR TICKET.', { x: MARGIN, y: 1290, size: 30, fill: ACID }),
    line('mono', 'TBA', { x: WIDTH - MARGIN, y: 1290, size: 120, align: 'end', fill: '#fff' }),
    times(11, (index) => rect(MARGIN + index * 22, 60, random.pick([4, 8, 14]), 70, '#fff')).join(''),
    line('mono', '23:00', { x: WIDTH - MARGIN, y: 114, size: 54, align: 'end', fill: '#fff' }),
  ].join('');
}
