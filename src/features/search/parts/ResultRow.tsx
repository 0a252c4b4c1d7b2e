/*
 * Draws a search result as a small picture beside a title and one line of subtitle, and draws the
 * skeleton that stands in for it while loading. The subtitle parts are first joined by
 * generateSubtitleText, and an empty result leaves the second line out. Row and skeleton share the
 * same row style, so the list keeps its rhythm when results replace the skeletons.
 */
import type { ImageLoadEventData } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

export const LETTER_SPACING = -0.5;
export const FLYER_RADIUS = 10;
const SEARCH_IMAGE_SIZE = 35;
/**
 * The picture plus the padding above and below it. It serves as a minimum, so taller text can
 * still stretch the row.
 */
const SEARCH_ELEMENT_HEIGHT = SEARCH_IMAGE_SIZE + 2 * Spacing.S;
/**
 * Any radius over half the picture's side, here 17.5, gives a full circle; flyers pass 10 and
 * become rounded squares.
 */
const CIRCLE = 999;
/**
 * Kept outside the component so that the image gets the same object on every render.
 */
const PICTURE = { width: 120 };

interface Props {
  imageProps: {
    image: string;
    imageBlurHash?: string;
    imageBorderRadius?: number;
    isVerified?: boolean;
    onLoad?: (source: ImageLoadEventData['source']) => void;
  };
  textProps: { title: string; subtitles?: Subtitle[] };
  lowOpacity?: boolean;
  /** Without it the row takes no touch, and may stand in a button of the caller's. */
  onPress?: () => void;
}

/** One thing that was found: a small picture and two lines. */
export function ResultRow({ imageProps, textProps, lowOpacity = false, onPress }: Props) {
  const { image, imageBlurHash, imageBorderRadius = CIRCLE, isVerified = false, onLoad } = imageProps;
  const subtitle = generateSubtitleText(textProps.subtitles);

  // Built first so that it can be returned bare or wrapped. The recyclingKey follows the image
  // address, which makes expo-image drop the old picture when a list reuses the view; collapsable
  // is off so that the native view is not flattened away.
  const row = (
    <View collapsable={false} style={[styles.row, lowOpacity && styles.dim]}>
      <View>
        <VexoImage
          source={{ uri: image }}
          transformOptions={PICTURE}
          placeholder={imageBlurHash}
          placeholderContentFit="cover"
          recyclingKey={image}
          onLoad={({ source }) => onLoad?.(source)}
          style={[styles.image, { borderRadius: imageBorderRadius }]}
        />
        {isVerified && (
          <View style={styles.badge}>
            <VexoVerified width={Sizing.S} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Paragraph variants="semibold" numberOfLines={1} allowFontScaling={false} style={styles.title}>
          {textProps.title}
        </Paragraph>
        {!!subtitle && <SearchResultSubtitle text={subtitle} />}
      </View>
    </View>
  );

  if (!onPress) return row;
  // The pressed dimming sits on the wrapper and multiplies with the row's own: a past event at 0.5
  // drops to 0.25 while pressed.
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.dim}>
      {row}
    </Pressable>
  );
}

const SearchResultSubtitle = ({ text }: { text: string }) => (
  <Paragraph variants="grey" numberOfLines={1} allowFontScaling={false} style={styles.subtitle}>
    {text}
  </Paragraph>
);

/**
 * Pass the radius of the rows to come, or the placeholder is round where flyers will be square.
 */
export function LoadingSearchResultElement({ imageBorderRadius = CIRCLE }) {
  return (
    <Animated.View entering={FadeIn} exiting={onLeaving(FadeOut)} style={styles.row}>
      <LegacySkeleton width={SEARCH_IMAGE_SIZE} height={SEARCH_IMAGE_SIZE} borderRadius={imageBorderRadius} />
      <View style={[styles.texts, styles.skeletonLines]}>
        <HeaderSkeleton variant="h6" />
        <HeaderSkeleton variant="h6" width={100} />
      </View>
    </Animated.View>
  );
}

type Subtitle = { text?: string; truncate?: boolean };

/**
 * Counts the characters kept: a text of 25 stays whole, one of 26 becomes 25 and three dots. Only
 * parts marked truncate are cut.
 */
const MAX_LENGTH = 25;

/**
 * Missing and empty parts are filtered out before joining, so no stray dot appears: an undefined
 * price, 'Friday' and 'Book Club' give 'Friday · Book Club'.
 */
export const generateSubtitleText = (subtitles: Subtitle[] = []) =>
  subtitles
    .map(({ text = '', truncate }) => (truncate && text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}...` : text))
    .filter(Boolean)
    .join(' · ');

const styles = StyleSheet.create({
  row: {
    minHeight: SEARCH_ELEMENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    padding: Spacing.S,
    marginVertical: 3,
  },
  dim: { opacity: 0.5 },
  image: { width: SEARCH_IMAGE_SIZE, height: SEARCH_IMAGE_SIZE },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: Spacing.XS },
  title: { fontSize: 15, letterSpacing: LETTER_SPACING },
  subtitle: { fontSize: 14, letterSpacing: LETTER_SPACING },
  skeletonLines: { gap: Spacing.XS },
});
