/*
 * Sets out the text components for comparison, driven by the lists below: each entry becomes a
 * specimen titled with the variants it uses. Text follows the page's theme, while Header and
 * Paragraph are shown on black in a dark scope. The font families for event titles come last, each
 * with its name underneath.
 */
import { View } from 'react-native';
import { Header, type HeaderVariant } from '@/ui/foundation/text/Header';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Text, TextClassContext, type TextProps } from '@/ui/foundation/text/Text';
import { requireCustomEventPageFonts } from '@/ui/foundation/text/titleFamilies';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { Specimen } from '../../Specimen';

/**
 * `satisfies` rejects a name that Text doesn't know, but doesn't notice one that is absent, so a
 * new variant has to be added here by hand.
 */
const variants = [
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'default',
  'p',
  'lead',
  'large',
  'small',
  'muted',
  'xsmall',
  'blockquote',
  'code',
] satisfies TextProps['variant'][];

/**
 * The variants of an inner list are applied together to one Header. Joined, they are also its
 * React key, such as 'h3,grey,center', so a combination may occur only once.
 */
const headers: HeaderVariant[][] = [
  ['h1'],
  ['h2'],
  ['h3'],
  ['h4'],
  ['h5'],
  ['h6'],
  ['h3', 'book'],
  ['h3', 'grey', 'center'],
];

/**
 * Keys are joined as for the headers, but need to be unique only within this list, because each
 * list is mapped into an array of its own.
 */
const paragraphs: ParagraphVariant[][] = [
  ['xl', 'semibold'],
  ['large', 'semibold'],
  ['medium'],
  ['small', 'whiteWithOpacity'],
  ['xs', 'greyLight'],
  ['small', 'bold'],
  ['small', 'italic'],
  ['xl', 'light'],
  ['xs', 'uppercase', 'tracking-widest', 'semibold'],
];

const line = 'Friday at the Warehouse';
/**
 * Long enough to wrap on a phone, so that line height shows as well as size.
 */
const sentence =
  'Doors open at 10 PM. Your ticket is the code on your phone: show it at the door, and it is scanned in a second.';

/**
 * The pattern matches an h and one digit, so 'h1' to 'h6' get the short line and the others,
 * 'default' included, get the sentence. For the title families, the keys of the font map serve
 * directly as fontFamily values, with 'NHGDisplay-Bold' put in front by hand.
 */
export function Type() {
  return (
    <>
      {variants.map((variant) => (
        <Specimen key={variant} name={`Text ${variant}`}>
          <Text variant={variant}>{/^h\d$/.test(variant) ? line : sentence}</Text>
        </Specimen>
      ))}
      <Specimen name="Text in a container that gives it classes, and with a class of its own">
        <TextClassContext value="font-sans-medium text-muted-foreground">
          <Text>The container's look</Text>
          <Text className="text-destructive">Its own colour</Text>
        </TextClassContext>
      </Specimen>
      <ScopedTheme theme="dark">
        <View className="bg-black">
          {headers.map((names) => (
            <Specimen key={names.join()} name={`Header ${names.join(', ')}`}>
              <Header variants={names}>{line}</Header>
            </Specimen>
          ))}
          {paragraphs.map((names) => (
            <Specimen key={names.join()} name={`Paragraph ${names.join(', ')}`}>
              <Paragraph variants={names}>{sentence}</Paragraph>
            </Specimen>
          ))}
        </View>
      </ScopedTheme>
      <Specimen name="Families for event titles">
        {['NHGDisplay-Bold', ...Object.keys(requireCustomEventPageFonts())].map((fontFamily) => (
          <View key={fontFamily}>
            <Text style={{ fontFamily, fontSize: 28, lineHeight: 36 }}>{line}</Text>
            <Text className="text-muted-foreground text-xs">{fontFamily}</Text>
          </View>
        ))}
      </Specimen>
    </>
  );
}
