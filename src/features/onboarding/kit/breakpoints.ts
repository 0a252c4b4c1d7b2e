import { useWindowDimensions } from 'react-native';

const SCALE = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

export type ScreenBreakpoint = (typeof SCALE)[number];
type Dimension = 'width' | 'height';

/** The size of the window at which each breakpoint begins. */
export const DIMENSIONS: Record<Dimension, Record<ScreenBreakpoint, number>> = {
  width: { xs: 0, sm: 300, md: 380, lg: 400, xl: 500 },
  height: { xs: 0, sm: 500, md: 600, lg: 700, xl: 800 },
};

export const MAX_CONTENT_WIDTH = DIMENSIONS.width.xl;

export const getBreakpoint = (value: number, dimension: Dimension): ScreenBreakpoint =>
  SCALE.filter((breakpoint) => DIMENSIONS[dimension][breakpoint] <= value).at(-1) ?? 'xs';

export const compareBreakpoint = (a: ScreenBreakpoint, b: ScreenBreakpoint) =>
  Math.sign(SCALE.indexOf(a) - SCALE.indexOf(b));

export const useScreenBreakpoint = (dimension: Dimension = 'width') =>
  getBreakpoint(useWindowDimensions()[dimension], dimension);

export const useScreenIsBiggerThan = (breakpoint: ScreenBreakpoint, dimension?: Dimension) =>
  compareBreakpoint(useScreenBreakpoint(dimension), breakpoint) > 0;

export const useScreenIsSmallerThan = (breakpoint: ScreenBreakpoint, dimension?: Dimension) =>
  compareBreakpoint(useScreenBreakpoint(dimension), breakpoint) < 0;
