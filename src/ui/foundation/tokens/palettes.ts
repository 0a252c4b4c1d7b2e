export type ColorToken<Value = string> = {
  type: 'color' | 'object';
  value: Value;
  /** Where the colour is used. */
  description?: string;
};

export const color = (value: string, description?: string): ColorToken => ({
  type: 'color',
  value,
  ...(description && { description }),
});

export type TokenPalette<Step extends PropertyKey = PropertyKey> = {
  tokens: Record<Step, ColorToken>;
  description?: string;
};

/** One colour ramp. Its type knows its steps: a step that the ramp lacks does not compile. */
export const definePalette = <Step extends PropertyKey>(
  steps: Record<Step, string>,
  options: { description?: string } = {},
): TokenPalette<Step> => ({
  tokens: Object.fromEntries(Object.entries<string>(steps).map(([step, value]) => [step, color(value)])) as Record<
    Step,
    ColorToken
  >,
  ...options,
});

type Values<Tokens> = {
  [Name in keyof Tokens]: Tokens[Name] extends { value: infer Value }
    ? Value
    : Tokens[Name] extends TokenPalette<infer Step>
      ? Record<Step, string>
      : never;
};

/** The same record with every token as its plain value, and every palette as its plain ramp. */
export const mapTokenValues = <Tokens extends Record<PropertyKey, ColorToken<unknown> | TokenPalette>>(
  tokens: Tokens,
): Values<Tokens> =>
  Object.fromEntries(
    Object.entries(tokens).map(([name, token]) => [
      name,
      'tokens' in token ? mapTokenValues(token.tokens) : token.value,
    ]),
  ) as Values<Tokens>;

export const palettes = {
  base: definePalette(
    { transparent: '#FFFFFF00', white: '#FFFFFF', black: '#000000' },
    { description: 'Anchors for colour blending and transparencies' },
  ),
  brandClassic: definePalette({
    25: '#FEFDF0',
    50: '#FEFBE8',
    100: '#FEF7C3',
    200: '#FEEE95',
    300: '#FDE272',
    400: '#FAC515',
    500: '#EAAA08',
    600: '#CA8504',
    700: '#A15C07',
    800: '#854A0E',
    900: '#713B12',
  }),
  brand: definePalette({
    300: '#777777',
    600: '#444444',
    700: '#333333',
    800: '#222222',
    900: '#111111',
    950: '#000000',
  }),
  grayscale: definePalette({
    25: '#f9f9f9',
    50: '#fdfdfd',
    100: '#fdfefd',
    200: '#d1d1d1',
    300: '#cbcbcb',
    400: '#c6c6c6',
    500: '#c0c0c0',
    700: '#fbfbfb',
    900: '#afafaf',
  }),
  blue: definePalette({ 600: '#1570EFFF' }),
  blueDark: definePalette({ 400: '#528BFFFF' }),
  blueLight: definePalette({ 400: '#36BFFAFF' }),
  cyan: definePalette({ 400: '#22CCEEFF', 500: '#06AED4FF' }),
  error: definePalette({ 500: '#F04438FF' }),
  fuchsia: definePalette({ 300: '#EEAAFDFF', 500: '#D444F1FF', 600: '#BA24D5FF' }),
  grayDarkMode: definePalette({ 100: '#F0F1F1FF' }),
  grayLightMode: definePalette({ 100: '#C2BFD3FF' }),
  grayIron: definePalette({
    25: '#FCFCFCFF',
    50: '#FAFAFAFF',
    100: '#F4F4F5FF',
    200: '#E4E4E7FF',
    300: '#D1D1D6FF',
    400: '#A0A0ABFF',
    500: '#70707BFF',
    600: '#51525CFF',
    700: '#3F3F46FF',
    800: '#26272BFF',
    900: '#1A1A1EFF',
    950: '#131316FF',
  }),
  grayTrue: definePalette({ 950: '#0F0F0FFF' }),
  grayWarm: definePalette({
    25: '#FDFDFCFF',
    50: '#FAFAF9FF',
    100: '#F5F5F4FF',
    200: '#E7E5E4FF',
    300: '#D7D3D0FF',
    400: '#A9A29DFF',
    500: '#79716BFF',
    600: '#57534EFF',
    700: '#44403CFF',
    800: '#292524FF',
    900: '#1C1917FF',
  }),
  green: definePalette({ 400: '#3CCB7FFF' }),
  greenLight: definePalette({ 400: '#85E13AFF', 500: '#66C61CFF' }),
  indigo: definePalette({ 300: '#A4BCFDFF' }),
  rose: definePalette({ 400: '#FD6F8EFF', 500: '#F63D68FF', 600: '#E31B54FF', 700: '#C01048FF' }),
  success: definePalette({ 950: '#053321FF' }),
  teal: definePalette({ 300: '#5FE9D0FF', 900: '#134E48FF' }),
  warning: definePalette({ 400: '#FDB022FF' }),
  yellow: definePalette({ 400: '#FAC515FF', 500: '#EAAA08FF', 600: '#CA8504FF' }),
};

export const affordances = {
  primary: definePalette({
    enabled: '#FFFFFF',
    hovered: '#EEEEEE',
    pressed: '#CCCCCC',
    focused: '#FFCC00',
    disabled: '#E5E5E5',
  }),
  secondary: definePalette({
    enabled: '#FFCC00',
    hovered: '#FFD633',
    pressed: '#CCA300',
    focused: '#806600',
    disabled: '#E5E5E5',
  }),
};
