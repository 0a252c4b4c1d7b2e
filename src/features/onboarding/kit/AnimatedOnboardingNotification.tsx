import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OnboardingText } from '@/ui/foundation/tokens/onboardingLook';
import { NOTIFICATION_ANIMATION_DURATION, STANDARD_CURVE, useEntrance } from './entrance';

interface Props {
  title?: string;
  body?: string;
  backgroundColor?: string;
  logoBackgroundColor?: string;
  startDelay: number;
}

/** A card that looks like a push message, and drops in as one would. */
export function AnimatedOnboardingNotification({
  title,
  body,
  backgroundColor = Colors.backgroundMedium,
  logoBackgroundColor,
  startDelay,
}: Props) {
  const progress = useEntrance(startDelay, NOTIFICATION_ANIMATION_DURATION, STANDARD_CURVE);
  const settling = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1.4, 1]) }],
  }));

  return (
    <Animated.View style={[styles.card, { backgroundColor }, settling]}>
      <View aria-hidden style={!!logoBackgroundColor && [styles.tile, { backgroundColor: logoBackgroundColor }]}>
        <VexoLogo width={37} height={37} color={backgroundColor} />
      </View>
      <View style={styles.texts}>
        {!!title && (
          <Text numberOfLines={1} className="font-sans-medium" style={OnboardingText.notification}>
            {title}
          </Text>
        )}
        <Text numberOfLines={title ? 3 : 4} style={OnboardingText.notification}>
          {body}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    marginTop: Spacing['3XL'],
    padding: Spacing.L - 2,
    borderRadius: 15,
  },
  tile: { padding: Spacing.S, borderRadius: 8 },
  texts: { flex: 1, gap: Spacing.S },
});
