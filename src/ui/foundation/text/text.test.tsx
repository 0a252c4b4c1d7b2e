import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { normalize } from '../tokens/measures';
import { getHeaderStyles, Header } from './Header';
import { getParagraphStyles, Paragraph } from './Paragraph';
import { Text, TextClassContext } from './Text';

const classesOf = (text: string) => screen.getByText(text).props.className.split(' ');

test('the container’s classes win over the variant, and the caller’s over both', () => {
  render(
    <TextClassContext value="text-primary font-sans-medium">
      <Text>container</Text>
      <Text className="text-destructive text-xs">own</Text>
    </TextClassContext>,
  );
  expect(classesOf('container').sort()).toEqual(['font-sans-medium', 'text-base', 'text-primary']);
  expect(classesOf('own').sort()).toEqual(['font-sans-medium', 'text-destructive', 'text-xs']);
});

test('headings say their level', () => {
  render(
    <>
      <Text variant="h2">Tonight</Text>
      <Text variant="code">code</Text>
    </>,
  );
  expect(screen.getByRole('heading').props).toMatchObject({ 'aria-level': '2', children: 'Tonight' });
});

test('a paragraph’s later variants win, and its style over all', () => {
  expect(getParagraphStyles()).toEqual({ fontWeight: '300', color: '#FFFFFF', fontFamily: 'NHGText-Roman' });
  expect(getParagraphStyles('small')).toEqual(getParagraphStyles(['small']));
  expect(getParagraphStyles(['grey', 'xs', 'semibold', 'bold'], { color: 'red' })).toMatchObject({
    color: 'red',
    fontFamily: 'NHGText-Bold',
    fontSize: normalize(12),
  });
  expect(getParagraphStyles([], undefined, true)).not.toHaveProperty('color');
});

test('a paragraph can keep its last word from standing alone', () => {
  render(<Paragraph allowOrphanWords={false}>balanced</Paragraph>);
  expect(screen.getByText('balanced').props).toMatchObject({
    textBreakStrategy: 'balanced',
    lineBreakStrategyIOS: 'push-out',
  });
});

test('a header has no size but that of its variants', () => {
  expect(getHeaderStyles([])).toEqual({ color: '#FFFFFF', fontFamily: 'NHGText-Medium' });
  expect(StyleSheet.flatten(getHeaderStyles(['h3', 'grey', 'center']))).toMatchObject({
    fontSize: normalize(24),
    color: '#777777',
    textAlign: 'center',
  });
});

test.each([
  ['Text', <Text key="text">Tonight</Text>],
  ['Paragraph', <Paragraph key="paragraph">Tonight</Paragraph>],
  [
    'Header',
    <Header key="header" variants={['h1']}>
      Tonight
    </Header>,
  ],
])('%s follows the system’s text size only so far', (_, text) => {
  render(text);
  expect(screen.getByText('Tonight').props.maxFontSizeMultiplier).toBe(1.3);
});
