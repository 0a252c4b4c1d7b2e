import { LinearGradient } from 'expo-linear-gradient';
import { ChevronDown, Share } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import type { DiscoveryLocation } from '@/domain/locations';
import { buildPlaylistUrl } from '@/shell/sharing/links';
import { formatNumber } from '@/shell/text/money';
import { shareOrCopy } from '@/ui/controls/links/shareOrCopy';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { Icon } from '@/ui/foundation/icons/Icon';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { getFormat, toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors, Gradients } from '@/ui/foundation/tokens/colors';
import { THEME } from '@/ui/foundation/tokens/theme';
import { HeaderBackButton, HeaderIconButton, HeaderTitle, useHeaderTop } from '../discover/pictureHeader';
import { VexoSelectsWordmark } from '../selects/VexoSelectsWordmark';
import { EXPANDED_IMAGE_HEIGHT, getHeaderTitleSizeConfig, STRIP_HEIGHT } from './headerSizes';

interface Props {
  slug: string;
  title?: string;
  image?: string;
  /** A colour from a link or a curator, which may be any text. */
  imageColor?: string;
  totalAttending?: number;
  description?: string;
  location: DiscoveryLocation;
  onLocationPress: () => void;
}

const easing = Easing.out(Easing.cubic);

/** 1 while the list is at its top, 0 from the first point of scrolling on. */
function useExpansion(duration: number) {
  const { scrollProgress } = useScrollHeaderExpander();
  return useDerivedValue(() => withTiming(scrollProgress.get() === 0 ? 1 : 0, { duration, easing }));
}

function useFading(duration: number) {
  const expansion = useExpansion(duration);
  return useAnimatedStyle(() => ({ opacity: expansion.get() }));
}

/** Lies over a playlist's cards. Once they scroll, its title takes the wordmark's place in a bar. */
export function EventPlaylistPageHeader({
  slug,
  title = '',
  image,
  imageColor,
  totalAttending,
  description,
  location,
  onLocationPress,
}: Props) {
  const { showToast } = useToast();
  const top = useHeaderTop();
  const { expandedTitleSize, collapsedTitleSize } = getHeaderTitleSizeConfig(title.length, useDimensions().width);
  const collapsedHeaderHeight = expandedTitleSize + top + 14;
  const color = imageColor && getFormat(imageColor) ? imageColor : Colors.black;

  const expansion = useExpansion(300);
  const area = useAnimatedStyle(() => ({
    height: interpolate(expansion.get(), [0, 1], [collapsedHeaderHeight, EXPANDED_IMAGE_HEIGHT]),
  }));
  const titleMove = useAnimatedStyle(() => ({
    transform: [
      { translateY: 48 * expansion.get() },
      { scale: interpolate(expansion.get(), [0, 1], [collapsedTitleSize / expandedTitleSize, 1]) },
    ],
  }));
  const wordmark = useFading(200);
  const bottomBlock = useFading(100);

  const sharePlaylist = () =>
    shareOrCopy(
      { title: title || 'Check out these selected events from Vexo', url: buildPlaylistUrl(slug) },
      showToast,
    ).catch(() => {});

  return (
    <View style={styles.header}>
      <Animated.View style={[styles.area, { paddingTop: top }, area]}>
        {!!image && (
          <VexoImage
            source={{ uri: image }}
            contentFit="cover"
            transformOptions={{ width: 1080 }}
            style={styles.picture}
          />
        )}
        <LinearGradient colors={[toRGBA(Colors.black, 0), color]} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.titleStrip, { top }, titleMove]}>
          <HeaderTitle size={expandedTitleSize}>{title}</HeaderTitle>
        </Animated.View>
        <Animated.View style={[styles.bottomBlock, bottomBlock]}>
          {totalAttending !== undefined && (
            <Text variant="xsmall" className="text-center">{`${formatNumber(totalAttending)}+ attending`}</Text>
          )}
          {!!description && (
            <Text variant="xsmall" numberOfLines={2} className="text-center">
              {description}
            </Text>
          )}
        </Animated.View>
        <View style={styles.controls}>
          <HeaderBackButton />
          <Animated.View style={wordmark}>
            <VexoSelectsWordmark />
          </Animated.View>
          <HeaderIconButton label="Share" icon={Share} size={20} onPress={sharePlaylist} />
        </View>
      </Animated.View>
      <LinearGradient colors={Gradients.placeStrip} locations={[0, 0.85, 1]} style={styles.strip}>
        <Button variant="outline" size="sm" shape="pill" hover="slide" className="max-w-full" onPress={onLocationPress}>
          <Text numberOfLines={1}>{location.location}</Text>
          <Icon as={ChevronDown} size={16} />
        </Button>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, overflow: 'hidden' },
  area: { overflow: 'hidden', backgroundColor: THEME.dark.background },
  picture: { position: 'absolute', top: 0, width: '100%', height: EXPANDED_IMAGE_HEIGHT },
  controls: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  titleStrip: { position: 'absolute', left: 16, right: 16, height: 28, justifyContent: 'center' },
  bottomBlock: { position: 'absolute', left: 12, right: 12, bottom: 12, gap: 4 },
  strip: { height: STRIP_HEIGHT, alignItems: 'flex-start', padding: 12 },
});
