import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  FadeIn,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';

interface Props {
  /** The height of the room at the end, which the purchase row covers. */
  contentHeight: number;
  fadesIn: boolean;
}

export function EventPageScrollView({ contentHeight, fadesIn, children }: PropsWithChildren<Props>) {
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // In a browser a page that another one covers has no height, and says that it stands at its top.
    if (layoutMeasurement.height) scrollY.set(contentOffset.y);
  });
  return (
    <>
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        onScroll={follow}
        style={{ flex: 1 }}
      >
        <Animated.View entering={fadesIn ? FadeIn : undefined}>
          {children}
          <View style={{ height: contentHeight }} />
        </Animated.View>
      </Animated.ScrollView>
      <TopFade scrollY={scrollY} />
    </>
  );
}

const BUTTONS_HEIGHT = 46;
const FADE_HEIGHT = 28;
/** Where the fade begins and ends. Above it only the flyer lies under the buttons. */
const SHOWN_AT = [120, 240];

/** Lets a scrolled page fade away before its texts run into the floating buttons and the phone's clock. */
function TopFade({ scrollY }: { scrollY: SharedValue<number> }) {
  const { backgroundPrimary } = useEventPageContext().palette;
  const height = useSafeAreaInsets().top + BUTTONS_HEIGHT + FADE_HEIGHT;
  const shown = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), SHOWN_AT, [0, 1], 'clamp') }));
  return (
    <Animated.View style={[styles.place, shown]}>
      <LinearGradient
        colors={[backgroundPrimary, setOpacity(backgroundPrimary, 0)]}
        locations={[1 - FADE_HEIGHT / height, 1]}
        style={{ height }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' } });
