import { Colors } from './colors';
import { Sizing } from './measures';

/** Spread one into a style; single fields may follow it. `none` takes away a shadow set earlier. */
export const Shadows = {
  dark: {
    shadowColor: Colors.backgroundBlack,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: Sizing.S },
    shadowRadius: Sizing.S,
    elevation: Sizing.S,
  },
  none: {
    shadowColor: Colors.opacityZero,
    shadowOpacity: 0,
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 0,
  },
} as const;
