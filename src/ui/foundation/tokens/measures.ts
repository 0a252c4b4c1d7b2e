import { normalize } from './normalize';
import { iconSizes, radii, sizes, spacing } from './root';

export { normalize };

const scaled = <Step extends string>(steps: Record<Step, number>) =>
  Object.fromEntries(Object.entries<number>(steps).map(([step, size]) => [step, normalize(size)])) as Record<
    Step,
    number
  >;

/** Gaps, margins and insets. */
export const Spacing = scaled({
  XXS: spacing.xxs,
  XS: spacing.xs,
  S: spacing.sm,
  M: spacing.md,
  L: spacing.lg,
  XL: spacing.xl,
  XXL: spacing.xxl,
  '3XL': spacing['3xl'],
  '4XL': spacing['4xl'],
  '5XL': spacing['5xl'],
  '6XL': spacing['6xl'],
  '7XL': spacing['7xl'],
  '8XL': spacing['8xl'],
  '9XL': spacing['9xl'],
  '10XL': spacing['10xl'],
});

/** Boxes and touch targets. */
export const Sizing = scaled({
  XS: sizes.xs,
  S: sizes.sm,
  M: sizes.md,
  L: sizes.lg,
  XL: sizes.xl,
  XXL: sizes['2xl'],
  MEGA: sizes['3xl'],
});

export const IconSizing = scaled({
  XS: iconSizes.xs,
  S: iconSizes.sm,
  M: iconSizes.md,
  L: iconSizes.lg,
  XL: iconSizes.xl,
  XXL: iconSizes['2xl'],
  MEGA: iconSizes['3xl'],
});

export const BorderRadius = scaled({
  XS: radii.xs,
  S: radii.sm,
  M: radii.md,
  L: radii.lg,
  MAX: radii.full,
});

/** The least that a control takes touches over, in both directions. A finger doesn't shrink with the phone. */
export const TOUCH_SIZE = 44;

/** Text follows the system's text size up to this factor; beyond it, layouts break. */
export const MAX_FONT_SCALE = 1.3;

/** The app is drawn for phones: in a wider window it stays a column of this width. */
export const MAX_APP_WIDTH = 560;

/** In design pixels: pass it through `normalize` where the bar's real height isn't known yet. */
export const DEFAULT_TAB_BAR_HEIGHT = 91;

/** The muted text of page headers and event cards. */
export const EXPLORE_HEADER_TEXT = { color: '#ebebf5', opacity: 0.6 };

export const SEARCH_BAR_WIDTH = '90%';
