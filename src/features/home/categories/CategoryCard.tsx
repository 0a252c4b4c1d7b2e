import { StyleSheet, View } from 'react-native';
import type { DiscoverCategory } from '@/features/event-feeds/useListCategories';
import { useNavigateToDiscoverPage } from '@/shell/navigation/go/discover';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { THEME } from '@/ui/foundation/tokens/theme';

export function CategoryCard({ category, index }: { category: DiscoverCategory; index: number }) {
  const { slug, title, shortImageUrl, tallImageUrl, blurhash, primaryColor } = category;
  const navigateToDiscoverPage = useNavigateToDiscoverPage();
  const number = String(index + 1).padStart(2, '0');

  function open() {
    haptic('light');
    navigateToDiscoverPage({
      slug,
      title,
      imageUrl: tallImageUrl,
      blurHash: blurhash,
      categoryIndex: number,
      gradientColor: primaryColor,
      trackingContext: 'discover-more',
    });
  }

  return (
    <Pressable
      role="button"
      aria-label={`Open ${title} category`}
      testID={`discover-more-card-${slug}`}
      // The delay keeps a card from dimming under a finger that only scrolls.
      unstable_pressDelay={100}
      onPress={open}
      className="h-20 overflow-hidden rounded-[6px] active:opacity-80"
    >
      <VexoImage
        source={{ uri: shortImageUrl }}
        placeholder={blurhash}
        contentFit="cover"
        transformOptions={{ width: 1080 }}
        style={StyleSheet.absoluteFill}
      />
      <View
        className={`flex-1 items-center justify-between gap-3 bg-background/10 px-3 ${index % 2 ? 'flex-row-reverse' : 'flex-row'}`}
      >
        <View className="w-4 items-center opacity-75">
          <VexoLogo size={12} color={THEME.dark.foreground} />
        </View>
        <Text variant="h4" numberOfLines={1} className="shrink text-shadow-lg">
          {title}
        </Text>
        <Text allowFontScaling={false} className="w-4 text-center text-[10px] opacity-75">
          {number}
        </Text>
      </View>
    </Pressable>
  );
}
