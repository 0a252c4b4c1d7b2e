import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { ParenthesisLeft, ParenthesisRight } from '@/ui/foundation/icons/marks';
import { Text } from '@/ui/foundation/text/Text';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OnboardingText } from '@/ui/foundation/tokens/onboardingLook';
import { MAX_CONTENT_WIDTH } from './breakpoints';
import {
  DESCRIPTION_ANIMATION_DURATION,
  DESCRIPTION_EXPAND_DURATION,
  HOLD_DURATION,
  STANDARD_CURVE,
  useEntrance,
} from './entrance';

const PARENTHESIS_SCALE_X = 0.6;
const PARENTHESIS_HEIGHT = 45;

interface Props {
  description: string;
  color: string;
  startDelay: number;
  maxTextWidth?: number;
}

/** Two parentheses appear, and part like a curtain in front of the text. */
export function AnimatedOnboardingDescription({ description, color, startDelay, maxTextWidth = 270 }: Props) {
  const availableWidth = Math.min(useWindowDimensions().width - 2 * Spacing.L - 15, MAX_CONTENT_WIDTH);
  const openWidth = availableWidth - Spacing.L;
  const opensAt = startDelay + DESCRIPTION_ANIMATION_DURATION + HOLD_DURATION;

  const appearing = useEntrance(startDelay, DESCRIPTION_ANIMATION_DURATION);
  const opening = useEntrance(opensAt, DESCRIPTION_EXPAND_DURATION, STANDARD_CURVE);
  const parenthesis = useAnimatedStyle(() => ({
    opacity: appearing.get(),
    transform: [{ scaleX: PARENTHESIS_SCALE_X }, { scaleY: interpolate(appearing.get(), [0, 1], [0.5, 1]) }],
  }));
  const clip = useAnimatedStyle(() => ({ width: openWidth * opening.get() }));

  return (
    <View style={styles.row}>
      <Animated.View aria-hidden style={[styles.parenthesis, parenthesis]}>
        <ParenthesisLeft color={color} height={PARENTHESIS_HEIGHT} />
      </Animated.View>
      <Animated.View style={[styles.clip, clip]}>
        {/* A width of its own keeps the text from wrapping anew while the clip grows. */}
        <View style={{ width: Math.min(openWidth - Spacing.M, maxTextWidth) }}>
          <Text
            allowFontScaling={false}
            className="text-center font-display-medium tracking-tight"
            style={[OnboardingText.description, { color }]}
          >
            {description}
          </Text>
        </View>
      </Animated.View>
      <Animated.View aria-hidden style={[styles.parenthesis, parenthesis]}>
        <ParenthesisRight color={color} height={PARENTHESIS_HEIGHT} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.L },
  parenthesis: { marginHorizontal: -6 },
  clip: { overflow: 'hidden', alignItems: 'center' },
});
