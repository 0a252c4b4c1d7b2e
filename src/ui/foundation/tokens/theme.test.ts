import { readFileSync } from 'node:fs';
import { THEME_CSS, themeCss } from '../../../../tools/theme-css';
import { THEME } from './theme';

test('theme.css is made from the tokens as they are now: npx tsx tools/theme-css.ts', () => {
  expect(readFileSync(THEME_CSS, 'utf8')).toBe(themeCss());
});

test('both modes name the same roles', () => {
  expect(Object.keys(THEME.light)).toEqual(Object.keys(THEME.dark));
});
