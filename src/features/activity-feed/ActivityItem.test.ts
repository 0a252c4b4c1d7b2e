import { formatPostTime, normalizeActivityText } from './ActivityItem';

test.each([
  [-60, 'just now'],
  [59, 'just now'],
  [60, '1 minute ago'],
  [5 * 60, '5 minutes ago'],
  [3 * 24 * 60 * 60, '3 days ago'],
])('a post of %i seconds ago was made %s', (seconds, text) => {
  expect(formatPostTime(-seconds * 1000, 0)).toBe(text);
});

test('a post keeps its paragraphs and loses stray blanks', () => {
  expect(normalizeActivityText('  Doors \n \n\n\n at\t  nine \n')).toBe('Doors\n\nat nine');
});
