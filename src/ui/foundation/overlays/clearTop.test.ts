import { clearTop } from './clearTop';

const HIGHEST = 60;
const toast = { x: 20, y: 750, width: 350, height: 50 };
const bar = (y: number, height: number, x = 12, width = 366) => ({ x, y, width, height });

test.each([
  ['no button', [], 750],
  ['buttons elsewhere', [bar(100, 50), bar(802, 40), bar(760, 40, 390)], 750],
  ['a button, and the link below it', [bar(718, 48), bar(775, 36)], 660],
  ['the next button has no room between', [bar(760, 40), bar(690, 30)], 632],
  ['a closed tab, which has no height', [bar(760, 0)], 750],
  ['buttons up to the header', [bar(760, 40), ...Array.from({ length: 18 }, (_, row) => bar(row * 40, 30))], 702],
])('%s', (_, frames, y) => {
  expect(clearTop(toast, frames, HIGHEST)).toBe(y);
});
