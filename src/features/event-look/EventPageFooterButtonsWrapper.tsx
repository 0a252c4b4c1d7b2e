import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onLeaving } from '@/platform/input/onLeaving';
import { bottomMarginForNavigationBar } from '@/ui/foundation/layout/SafeArea';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { EventPagePalette } from './getEventPagePalette';

/** Holds the main buttons of a screen in an event's look over the end of its content. */
export function EventPageFooterButtonsWrapper({ palette, children }: PropsWithChildren<{ palette: EventPagePalette }>) {
  const { bottom } = useSafeAreaInsets();
  const colors = [setOpacity(palette.backgroundPrimary, 0), palette.backgroundPrimary] as const;
  return (
    <Animated.View
      entering={FadeIn}
      exiting={onLeaving(FadeOut)}
      // In the style of an animated view `box-none` does nothing in a browser, and the fade would take presses.
      pointerEvents="box-none"
      style={styles.container}
    >
      <LinearGradient colors={colors} locations={[0, 0.2]} style={styles.gradient} />
      {/* Around the buttons the page can't be seen, so it takes no press there. */}
      <View
        collapsable={false}
        style={[styles.buttons, { paddingBottom: bottom + 10 + 2 * bottomMarginForNavigationBar }]}
      >
        {children}
      </View>
      <DoubleTapGuard />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 99,
    // The page fades away in this space, so that it doesn't shine through the fields and buttons.
    paddingTop: Spacing['3XL'],
  },
  buttons: { gap: Spacing.M, paddingHorizontal: Spacing.L },
  gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
