import { dimensions, originalDimensions } from './dimensions';
import { ds24Colors, legacyGradients, originalColors } from './legacyColors';
import { affordances, palettes, type TokenPalette } from './palettes';

type TokensOf<Palettes extends Record<string, TokenPalette>> = { [Name in keyof Palettes]: Palettes[Name]['tokens'] };

const tokensOf = <Palettes extends Record<string, TokenPalette>>(all: Palettes) =>
  Object.fromEntries(Object.entries(all).map(([name, palette]) => [name, palette.tokens])) as TokensOf<Palettes>;

/** The design tokens in force. */
export const ds24 = {
  ...dimensions,
  legacyColors: ds24Colors,
  legacyGradients,
  colors: tokensOf(palettes),
  affordances: tokensOf(affordances),
};

/** The design tokens before `ds24`. */
export const original = { ...originalDimensions, legacyColors: originalColors, legacyGradients };
