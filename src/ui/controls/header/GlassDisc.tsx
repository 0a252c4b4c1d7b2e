import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { BorderRadius } from '@/ui/foundation/tokens/measures';

const DIAMETER = 36;

/** Keeps an icon readable over whatever scrolls beneath it. What can be touched may reach beyond the disc. */
export const GlassDisc = ({ tint = 'dark', children }: PropsWithChildren<{ tint?: 'dark' | 'light' }>) => (
  <View style={styles.place}>
    <VEXOBlurView.GlassMorphic tint={tint} style={styles.disc} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: { width: DIAMETER, height: DIAMETER, alignItems: 'center', justifyContent: 'center' },
  disc: { ...StyleSheet.absoluteFill, borderRadius: BorderRadius.MAX, pointerEvents: 'none' },
});
