/*
 * Draws a header that collapses with the shared scroll offset. One clamped progress runs from 0 at
 * the top to 1 when the picture has become a bar. Its reverse drives the height, the bottom
 * padding and the title's scale, while the parentheses fade on the progress itself. The list must
 * report its scrolling into the same context, or the header stands still.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { clamp, interpolate, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { ParenthesisLeft, ParenthesisRight } from '@/ui/foundation/icons/marks';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { getFormat, toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Gradients } from '@/ui/foundation/tokens/colors';
import { THEME } from '@/ui/foundation/tokens/theme';
import { HeaderFilters } from '../filters/HeaderFilters';
import { HeaderBackButton, HeaderTitle, useHeaderTop } from './pictureHeader';

const EXPANDED_IMAGE_HEIGHT = 210;
const STRIP_HEIGHT = 62;
/**
 * 210 + 62 = 272. The event list pads its top by this, so a change to either part moves the first
 * card too.
 */
export const EXPANDED_HEADER_HEIGHT = EXPANDED_IMAGE_HEIGHT + STRIP_HEIGHT;

const TITLE_SIZE = 30;
const PLAIN_DARK = 'L00000fQfQfQfQfQfQfQfQfQfQfQ';
const GLYPH = { width: 10, height: TITLE_SIZE, color: THEME.dark.foreground };

interface Props {
  imageUrl?: string;
  blurHash?: string;
  title?: string;
  /** A colour from a link, which may be any text. */
  gradientColor?: string;
}

/**
 * The steps include their lower bound: a width of 389 gives 20, 390 gives 22 and 768 gives 24.
 */
const getCollapsedTitleSize = (windowWidth: number) => (windowWidth >= 768 ? 24 : windowWidth >= 390 ? 22 : 20);

/** Lies over a discover page's list. Its picture shrinks to a bar as the list scrolls; its filters stay. */
export function DiscoverHeader({ imageUrl, blurHash = PLAIN_DARK, title = 'explore events', gradientColor }: Props) {
  const { scrollY } = useScrollHeaderExpander();
  const top = useHeaderTop();
  // The title is laid out at 30 and only scaled, so its font size stays the same during a scroll.
  // A window 390 wide gives 22 / 30, about 0.73.
  const collapsedScale = getCollapsedTitleSize(useDimensions().width) / TITLE_SIZE;
  const collapsedHeaderHeight = TITLE_SIZE + top + 18;
  // With a top of 12 the bar is 30 + 12 + 18 = 60 high, and the collapse takes 210 - 60 = 150 of
  // scrolling. The height shrinks by that same 150, so the lower edge keeps pace with the list.
  const scrollRange = EXPANDED_IMAGE_HEIGHT - collapsedHeaderHeight;
  const hasImage = !!imageUrl;

  const progress = useDerivedValue(() => clamp(scrollY.get(), 0, scrollRange) / scrollRange);
  // Without a picture this stays 0, and the header is a bar at every offset. With one, and a top
  // of 12, an offset of 75 gives 0.5: a height of 135 and a bottom padding of 33.5.
  const expandProgress = useDerivedValue(() => (hasImage ? 1 - progress.get() : 0));
  const area = useAnimatedStyle(() => ({
    height: interpolate(expandProgress.get(), [0, 1], [collapsedHeaderHeight, EXPANDED_IMAGE_HEIGHT]),
    paddingBottom: interpolate(expandProgress.get(), [0, 1], [18, 49]),
  }));
  const scaling = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(expandProgress.get(), [0, 1], [collapsedScale, 1]) }],
  }));
  const fading = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));

  return (
    <View style={styles.header}>
      <Animated.View style={[styles.area, area]}>
        <VexoImage
          source={hasImage ? { uri: imageUrl } : null}
          placeholder={blurHash}
          contentFit="cover"
          transformOptions={{ width: 1080 }}
          style={styles.picture}
        />
        {!!gradientColor && !!getFormat(gradientColor) && (
          <LinearGradient colors={[toRGBA(gradientColor, 0), gradientColor]} style={StyleSheet.absoluteFill} />
        )}
        <View style={styles.titleRow}>
          <Animated.View aria-hidden style={fading}>
            <ParenthesisLeft {...GLYPH} />
          </Animated.View>
          <Animated.View style={[styles.titleBox, scaling]}>
            <HeaderTitle size={TITLE_SIZE}>{title}</HeaderTitle>
          </Animated.View>
          <Animated.View aria-hidden style={fading}>
            <ParenthesisRight {...GLYPH} />
          </Animated.View>
        </View>
        <View style={[styles.back, { top }]}>
          <HeaderBackButton />
        </View>
      </Animated.View>
      <LinearGradient colors={Gradients.chipStrip} locations={[0, 0.85, 1]} style={styles.strip}>
        <HeaderFilters />
      </LinearGradient>
    </View>
  );
}

/**
 * The picture keeps its full height and the area clips it, so a collapse crops it from below
 * instead of resizing it.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, overflow: 'hidden' },
  area: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: THEME.dark.background },
  picture: { position: 'absolute', top: 0, width: '100%', height: EXPANDED_IMAGE_HEIGHT },
  back: { position: 'absolute', left: 0 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
  },
  titleBox: { flexShrink: 1 },
  strip: { height: STRIP_HEIGHT },
});
