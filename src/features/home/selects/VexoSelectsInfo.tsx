import { useIsFocused } from 'expo-router';
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { FeaturedEventPlaylist } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { formatNumber } from '@/shell/text/money';
import { VexoMarquee } from '@/ui/controls/VexoMarquee';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Row } from '@/ui/foundation/layout/stacks';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Badge } from '@/ui/foundation/press/Badge';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { FEED_WIDTH } from '../feed/measures';

const PANEL = 'min-h-[120px] gap-2 rounded-b-[6px] border border-white bg-background p-3';
const BAR_WIDTH = FEED_WIDTH - 4 * Spacing.S;

export function VexoSelectsInfo({ playlist }: { playlist: FeaturedEventPlaylist }) {
  return (
    <View className={PANEL}>
      <View className="grow">
        <Text className="font-sans-medium text-xl">{playlist.title}</Text>
        <Text numberOfLines={2} className="min-h-10 text-sm opacity-80">
          {playlist.description}
        </Text>
      </View>
      <Row gap={1.5}>
        <Text variant="xsmall">Curated by</Text>
        <VexoLogo width={16} height={16} color={Colors.white} />
        <View className="h-px grow bg-white/30" />
        <Text variant="xsmall">{`${playlist.events.length} ${pluralize('event', playlist.events.length)}`}</Text>
        <Badge preset="homeTab">{`${formatNumber(playlist.totalAttending, 'en-US')}+ attending`}</Badge>
      </Row>
    </View>
  );
}

VexoSelectsInfo.Skeleton = function VexoSelectsInfoSkeleton() {
  return (
    <View className={PANEL}>
      <Skeleton width={0.85 * BAR_WIDTH} height={44} className="rounded-lg" />
      <Skeleton width={0.5 * BAR_WIDTH} height={16} className="rounded-lg" />
    </View>
  );
};

const WORDS = 'shrink-0 text-primary-foreground text-sm';

export function VexoSelectsMarquee() {
  // The marquee moves at every frame, also under another screen, where it has to stop.
  const isFocused = useIsFocused();
  const words = (
    <View className="flex-row items-center justify-center gap-3 pr-3">
      <Text className={WORDS}>Vexo Selects</Text>
      <Text className={WORDS}>℗</Text>
      <Text className={WORDS}>Curated By Us</Text>
      <Text className={WORDS}>℗</Text>
    </View>
  );
  return (
    <View aria-hidden className="min-h-6 justify-center overflow-hidden bg-white">
      {isFocused && (
        <VexoMarquee reverse speed={0.1} spacing={0} withGesture={false}>
          {words}
        </VexoMarquee>
      )}
    </View>
  );
}
