import { Marquee } from '@animatereactnative/marquee';
import type { ComponentProps } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

/** A line that runs by without an end. For people who have asked for less motion it stands still. */
export function VexoMarquee({ speed = 0.5, spacing = 50, ...marquee }: ComponentProps<typeof Marquee>) {
  return <Marquee frameRate={60} {...marquee} speed={useReducedMotion() ? 0 : speed} spacing={spacing} />;
}
