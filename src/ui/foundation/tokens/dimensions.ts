export type DimensionToken = {
  type: 'dimension';
  /** A number with its unit: "0.5rem", "15px". */
  value: `${number}${'rem' | 'px'}`;
  scale: 'spacing' | 'size' | 'radius';
};

/** One rem in pixels, for both families of components. */
const REM = 16;

const scaleOf =
  (scale: DimensionToken['scale'], unit: 'rem' | 'px') =>
  <Name extends PropertyKey>(values: Record<Name, number>) =>
    Object.fromEntries(
      Object.entries<number>(values).map(([name, value]) => [
        name,
        { type: 'dimension', value: `${value}${unit}`, scale },
      ]),
    ) as Record<Name, DimensionToken>;

const spacingSteps = [0, 1, 2, 3, 4, 5, 6, 8, 10, 12, 16, 20, 24, 32, 40, 48, 56, 64] as const;

export const dimensions = {
  spacing: {
    ...scaleOf(
      'spacing',
      'rem',
    )(
      Object.fromEntries(spacingSteps.map((step) => [step, step / 4])) as Record<(typeof spacingSteps)[number], number>,
    ),
    ...scaleOf(
      'spacing',
      'rem',
    )({
      none: 0,
      xxs: 0.125,
      xs: 0.25,
      sm: 0.375,
      md: 0.5,
      lg: 0.75,
      xl: 1,
      xxl: 1.25,
      '3xl': 1.5,
      '4xl': 2,
      '5xl': 2.5,
      '6xl': 3,
      '7xl': 4,
      '8xl': 5,
      '9xl': 6,
      '10xl': 8,
      '11xl': 10,
    }),
  },
  radius: scaleOf(
    'radius',
    'rem',
  )({
    none: 0,
    xxs: 0.125,
    xs: 0.25,
    sm: 0.375,
    md: 0.5,
    lg: 0.625,
    xl: 0.75,
    xxl: 1,
    '3xl': 1.25,
    '4xl': 1.5,
    full: 100,
  }),
  sizes: scaleOf('size', 'px')({ xs: 5, sm: 10, md: 15, lg: 20, xl: 25, '2xl': 40, '3xl': 56 }),
  iconSizes: scaleOf('size', 'px')({ xs: 5, sm: 10, md: 15, lg: 20, xl: 30, '2xl': 40, '3xl': 50 }),
};

export const originalDimensions = {
  spacing: scaleOf('spacing', 'px')({ xxs: 3, xs: 5, sm: 10, md: 15, lg: 20, xl: 25, '2xl': 40 }),
  radius: scaleOf('radius', 'px')({ xs: 5, sm: 10, md: 15, lg: 20, full: 999 }),
  sizes: dimensions.sizes,
  iconSizes: dimensions.iconSizes,
};

export const mapDimensionTokensToPixels = <Name extends PropertyKey>(tokens: Record<Name, DimensionToken>) =>
  Object.fromEntries(
    Object.entries<DimensionToken>(tokens).map(([name, { value }]) => [
      name,
      Number.parseFloat(value) * (value.endsWith('rem') ? REM : 1),
    ]),
  ) as Record<Name, number>;
