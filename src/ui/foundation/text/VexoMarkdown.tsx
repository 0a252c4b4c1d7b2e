import Markdown, { type NativeOptions, type NativeStyles } from 'markdown-to-jsx/native';
import { createElement } from 'react';
import { Text, type TextStyle } from 'react-native';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { MAX_FONT_SCALE, Spacing } from '../tokens/measures';
import { HeaderFonts } from './headerStyles';
import { ParagraphFonts } from './paragraphStyles';
import { withFallback } from './withFallback';

const BODY_SIZE = 16;
const HEADING_SIZES = [22, 18, 16, 13, 11, 10];

/** The styles of each element for a text of the given colour and size. */
export function getMarkdownStyles(textColor: string, fontSize: number): NativeStyles {
  const scaled = (size: number) => Math.round((size * fontSize) / BODY_SIZE);
  const heading = (size: number): TextStyle => ({
    color: textColor,
    fontFamily: HeaderFonts.regular,
    fontSize: scaled(size),
    fontWeight: 'normal',
    lineHeight: scaled(size * 1.3),
    marginTop: scaled(8),
    marginBottom: 0,
  });
  const [heading1, heading2, heading3, heading4, heading5, heading6] = HEADING_SIZES.map(heading);
  const text = { color: textColor, fontFamily: ParagraphFonts.regular, fontSize, lineHeight: scaled(28) };
  const listItemMark = { fontVariant: ['tabular-nums' as const], marginRight: scaled(6) };
  const codeShade = toRGBA(textColor, 0.1); // readable on a dark and on a light page
  const code = {
    backgroundColor: codeShade,
    borderColor: codeShade,
    borderRadius: 10,
    borderWidth: 1,
    color: textColor,
    fontFamily: withFallback('Ubuntu'),
    fontSize,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
  } as const;
  return {
    text,
    paragraph: { ...text, marginBottom: 0 },
    heading1,
    heading2,
    heading3,
    heading4,
    heading5,
    heading6,
    strong: { fontFamily: ParagraphFonts.bold, fontWeight: 'normal' },
    em: { fontFamily: ParagraphFonts.italic, fontStyle: 'normal' },
    del: { textDecorationLine: 'line-through' },
    link: { color: textColor, textDecorationLine: 'underline' },
    blockquote: { borderLeftColor: textColor, borderLeftWidth: 2, marginBottom: 0, paddingHorizontal: 5 },
    listOrdered: { marginBottom: 0 },
    listUnordered: { marginBottom: 0 },
    listItemBullet: listItemMark,
    listItemNumber: listItemMark,
    codeInline: code,
    codeBlock: { backgroundColor: Colors.opacityZero, marginBottom: 0, paddingHorizontal: 0, paddingVertical: 0 },
    table: { borderColor: Colors.grey, borderRadius: 10, borderWidth: 1, marginBottom: 0 },
    tableHeader: { backgroundColor: Colors.opacityZero },
    tableHeaderCell: { flex: 1, padding: 5 },
    tableHeaderText: { fontFamily: ParagraphFonts.bold, fontWeight: 'normal' },
    tableCell: { flex: 1, padding: 5 },
    tableCellDivider: { borderRightWidth: 0 },
    tableRowDivider: { borderBottomColor: Colors.grey, borderBottomWidth: 1 },
    // Pictures have no size of their own here, and an `ExpandableText` measures before they load: a fixed shape helps.
    image: { aspectRatio: 4 / 3, resizeMode: 'contain', width: '100%' },
    thematicBreak: { backgroundColor: Colors.opacityZero, height: 1, marginVertical: 0 },
  };
}

const BARE_HOST = /^[\w-]+(\.[\w-]+)+(?=$|[/?#])/;

// Organizers write these texts: a link may open a page, a mail or a call, and nothing else on the phone.
const safeAddress: NativeOptions['sanitizer'] = (written, tag) => {
  const address = written.trim().replace(BARE_HOST, 'https://$&');
  return (tag === 'img' ? /^https?:/i : /^(https?|mailto|tel):/i).test(address) ? address : null;
};

// markdown-to-jsx draws React Native's own texts, which would follow the system's text size without limit.
const createCappedElement: NativeOptions['createElement'] = (tag, props, ...children) =>
  createElement(
    tag,
    (tag as unknown) === Text ? ({ ...props, maxFontSizeMultiplier: MAX_FONT_SCALE } as typeof props) : props,
    ...children,
  );

type VexoMarkdownProps = { text: string; textColor?: string; fontSize?: number };

export const VexoMarkdown = ({ text, textColor = Colors.white, fontSize = BODY_SIZE }: VexoMarkdownProps) => (
  <Markdown
    style={{ gap: Spacing.XS, backgroundColor: Colors.opacityZero }}
    options={{
      styles: getMarkdownStyles(textColor, fontSize),
      sanitizer: safeAddress,
      createElement: createCappedElement,
      overrides: { a: { props: { role: 'link' } } },
      disableParsingRawHTML: true,
      disableFrontmatter: true,
      forceBlock: true,
      forceWrapper: true,
    }}
  >
    {text}
  </Markdown>
);
