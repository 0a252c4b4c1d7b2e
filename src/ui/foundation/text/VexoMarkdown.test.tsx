import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import { getMarkdownStyles, VexoMarkdown } from './VexoMarkdown';

test('only pages, mails and calls can be opened', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const addresses = [
    'https://example.com/a',
    'mailto:a@example.com',
    'javascript:alert(1)',
    'otherapp://pay',
    'file:///x',
    'www.example.com/menu',
  ];
  render(<VexoMarkdown text={addresses.map((address, index) => `[link ${index}](${address})`).join(' ')} />);
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(open.mock.calls.flat()).toEqual([...addresses.slice(0, 2), 'https://www.example.com/menu']);
});

test('HTML is shown as it was written', () => {
  render(<VexoMarkdown text="<b>loud</b>" />);
  screen.getByText('<b>loud</b>');
});

test.each([
  [13, [18, 15, 13, 11, 9, 8], 23],
  [20, [28, 23, 20, 16, 14, 13], 35],
])('at size %d the headings and lines follow', (fontSize, headings, lineHeight) => {
  const styles = getMarkdownStyles('#ffffff', fontSize);
  const sizes = ([1, 2, 3, 4, 5, 6] as const).map((level) => StyleSheet.flatten(styles[`heading${level}`])?.fontSize);
  expect(sizes).toEqual(headings);
  expect(StyleSheet.flatten(styles.paragraph)?.lineHeight).toBe(lineHeight);
});
