import { colord } from 'colord';
import { calculateContrast } from '@/ui/foundation/tokens/colorMath';
import { getEventPagePalette, readAccentColor } from './getEventPagePalette';

const grey = (level: number) => ({ r: level, g: level, b: level, a: 1 });

it.each([
  ['a light accent on a light page', true, '#FFCC00', colord('#FFCC00').toRgb(), '#000000'],
  ['white on a dark page', false, '#FFFFFF', grey(110), '#FFFFFF'],
  ['black on a light page', true, '#000000', grey(121), '#FFFFFF'],
  ['a blue that is a little dark', true, 'rgb(51, 102, 255)', { r: 71, g: 117, b: 255, a: 1 }, '#FFFFFF'],
  ['the same blue on a dark page', false, 'rgb(51, 102, 255)', { r: 51, g: 102, b: 255, a: 1 }, '#FFFFFF'],
])('makes %s readable', (_, lightMode, accentColor, accent, contrasting) => {
  const { primary, contrastingColor, button } = getEventPagePalette({ lightMode, accentColor });
  expect(colord(primary).toRgb()).toEqual(accent);
  expect(contrastingColor.toUpperCase()).toBe(contrasting);
  expect(calculateContrast(button.backgroundActivePrimary, button.textActivePrimary)).toBeGreaterThanOrEqual(4.5);
});

it('takes only colours for an accent', () => {
  expect(() => getEventPagePalette({ lightMode: false, accentColor: 'blurple' })).toThrow(
    'Invalid color format: blurple',
  );
  expect(['blurple', '', null, undefined, '#FFCC00'].map(readAccentColor)).toEqual([
    '#FFFFFF',
    '#FFFFFF',
    '#FFFFFF',
    '#FFFFFF',
    '#FFCC00',
  ]);
});
