import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { getFormat, luminance, toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

/** What an `EventCard` gives to the ground under its event. */
export type CardBackgroundProps = PropsWithChildren<{ color?: string; className?: string }>;

/** The event's colour under a dark veil. */
export function VexoNewCoolCardBackgroundComponent({ color, children }: CardBackgroundProps) {
  // White text is lost on a pale colour, unless the veil over it is thicker.
  const veil = color && getFormat(color) ? Math.max(0.4, 0.6 * luminance(color)) : 0.4;
  return (
    <LinearGradient
      colors={[toRGBA(Colors.black, 0.7), toRGBA(Colors.black, veil)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={{ backgroundColor: color }}
    >
      {children}
    </LinearGradient>
  );
}

/** A plain ground, by default that of the card's rows. */
export function OrderCardBackgroundComponent({ className = 'bg-primary-foreground', children }: CardBackgroundProps) {
  return <View className={className}>{children}</View>;
}
