import { useId } from 'react';
import { type ColorValue, Platform, StyleSheet } from 'react-native';
import Svg, { ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { iconWithClassName } from './iconWithClassName';
import { monogram, parentheses, word, wordArcs } from './markOutlines';

type MarkProps = Omit<SvgProps, 'title' | 'color'> & {
  size?: number | string;
  color?: ColorValue;
  /** What a screen reader says. */
  title?: string;
};

const DEFAULT_SIZE = 25;

const numberOf = (size: number | string) => {
  const number = typeof size === 'number' ? size : Number.parseFloat(size);
  return Number.isFinite(number) ? number : DEFAULT_SIZE;
};

const named = (label: string) =>
  ({ role: 'img', 'aria-label': label, ...(Platform.OS !== 'web' && { accessible: true }) }) as const;

const styleOf = (style: SvgProps['style']) =>
  (StyleSheet.flatten(style) ?? {}) as { color?: ColorValue; width?: number; height?: number };

/** The monogram between its two arcs. */
export const VexoLogo = iconWithClassName(function VexoLogo({
  size = DEFAULT_SIZE,
  color,
  strokeWidth = 0,
  title = 'Vexo Logo',
  style,
  width,
  height,
  ...props
}: MarkProps) {
  const clip = `vexologo_clip_${useId()}`;
  const given = styleOf(style);
  const ownWidth = given.width ?? numberOf(size);
  const ink = color ?? given.color ?? '#000';
  const drawn = { fill: ink, stroke: ink, strokeWidth };
  return (
    <Svg
      {...named(title)}
      viewBox="0 0 25 16"
      fill="none"
      width={width ?? ownWidth}
      height={height ?? given.height ?? (ownWidth * 16) / 25}
      style={style}
      {...props}
    >
      <Defs>
        <ClipPath id={clip}>
          <Rect width={25} height={16} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${clip})`}>
        {monogram.arcs.map((arc) => (
          <Path key={arc} d={arc} {...drawn} />
        ))}
        <Path d={monogram.letter} fillRule="evenodd" {...drawn} />
      </G>
    </Svg>
  );
});

const WORD_MARK_ASPECT = 413.82 / 1461.49;

/** The brand's word between parentheses. */
export const VexoWordMarkLogoWithParenthesis = iconWithClassName(function VexoWordMarkLogoWithParenthesis({
  size = 100,
  width = size,
  height = typeof width === 'number' ? width * WORD_MARK_ASPECT : undefined,
  color = '#000',
  strokeWidth = 0,
  ...props
}: MarkProps) {
  const drawn = { fill: color, stroke: color, strokeWidth };
  return (
    <Svg
      {...named('Vexo Wordmark Logo With Parenthesis')}
      viewBox="0 0 1461.49 413.82"
      fill="none"
      width={width}
      height={height}
      {...props}
    >
      {wordArcs.map((arc) => (
        <Path key={arc} d={arc} {...drawn} />
      ))}
      <G x={133}>
        <Path d={word.map(({ outline }) => outline).join('')} {...drawn} />
      </G>
    </Svg>
  );
});

function Parenthesis({
  outline,
  size = DEFAULT_SIZE,
  color,
  title = '',
  style,
  width,
  height,
  ...props
}: MarkProps & { outline: string }) {
  const given = styleOf(style);
  return (
    <Svg
      {...named(title)}
      viewBox="0 0 9 29"
      fill="none"
      width={width ?? given.width ?? numberOf(size)}
      height={height ?? given.height ?? numberOf(size)}
      style={style}
      {...props}
    >
      <Path d={outline} fill={color ?? given.color ?? '#fff'} />
    </Svg>
  );
}

export const ParenthesisLeft = iconWithClassName((props: MarkProps) => (
  <Parenthesis outline={parentheses.left} title="Parenthesis Left" {...props} />
));

export const ParenthesisRight = iconWithClassName((props: MarkProps) => (
  <Parenthesis outline={parentheses.right} title="Parenthesis Right" {...props} />
));
