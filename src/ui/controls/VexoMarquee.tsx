import { Marquee } from '@animatereactnative/marquee';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

/** A line that runs by without an end. For people who have asked for less motion it stands still. */
export function VexoMarquee({ speed = 0.5, spacing = 50, children, ...marquee }: ComponentProps<typeof Marquee>) {
  return (
    <Marquee frameRate={60} {...marquee} speed={useReducedMotion() ? 0 : speed} spacing={spacing}>
      {/* A browser would wrap the copies that stand beyond the strip's end. */}
      <View className="web:w-max">{children}</View>
    </Marquee>
  );
}
