import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/services/session/SessionContext';
import { Center } from '@/ui/foundation/layout/stacks';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Text } from '@/ui/foundation/text/Text';
import { HomeTabSection } from '../feed/HomeTabSection';
import { SIDE_INSET } from '../feed/measures';
import { useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { ResetFiltersButton } from '../filters/ResetFiltersButton';
import { EVENT_CAROUSEL_IMAGE_HEIGHT, EventCarouselItem } from './EventCarouselItem';
import type { HomeTabCarousel } from './useGetHomeTabCarousel';

type Heading = Pick<HomeTabCarousel, 'id' | 'displayName' | 'description'>;
type Props = { previousCarousels: Heading[] };

const FOR_YOU = { id: 'for-you', displayName: 'For you', description: 'inspired by your recent picks' };
const TRENDING = { id: 'trending', displayName: 'Trending', description: 'what people are loving' };

/** The same content under the heading of each carousel that was last shown. */
function UnderHeadings({ previousCarousels, children }: Props & { children: ReactNode }) {
  const { isAccountSession } = useSession();
  const headings = previousCarousels.length ? previousCarousels : [isAccountSession ? FOR_YOU : TRENDING];
  return headings.map(({ id, displayName, description }) => (
    <HomeTabSection key={id} title={displayName} description={description}>
      {children}
    </HomeTabSection>
  ));
}

const SkeletonRow = () => (
  <View className="flex-row overflow-hidden" style={{ marginRight: -SIDE_INSET }}>
    <EventCarouselItem.Skeleton />
    <EventCarouselItem.Skeleton />
    <EventCarouselItem.Skeleton />
  </View>
);

export const EventCarouselsSectionLoading = ({ previousCarousels }: Props) => (
  <View role="progressbar" aria-label="Loading events">
    <UnderHeadings previousCarousels={previousCarousels}>
      <SkeletonRow />
    </UnderHeadings>
    {!previousCarousels.length && <EventCarouselLoading />}
  </View>
);

const EventCarouselLoading = () => (
  <View className="gap-3 pt-8">
    <View className="gap-2">
      <Skeleton width={140} height={23} />
      <Skeleton width={200} height={14} />
    </View>
    <SkeletonRow />
  </View>
);

export const EventCarouselsSectionError = ({ previousCarousels, onRetry }: Props & { onRetry: () => void }) => (
  <UnderHeadings previousCarousels={previousCarousels}>
    <LoadFailure
      compact
      title="Oops, looks like a hiccup!"
      subtitle="Events aren’t loading right now. Refresh to keep exploring."
      retryText="Refresh"
      onRetry={onRetry}
      style={styles.box}
    />
  </UnderHeadings>
);

export function EventCarouselsSectionEmpty({ previousCarousels }: Props) {
  const { hasCustomFilters } = useHomeTabFiltersContext();
  return (
    <UnderHeadings previousCarousels={previousCarousels}>
      <Center className="gap-1 rounded-lg bg-white/5 px-6" style={styles.box}>
        <Text className="font-sans-medium text-lg">{'We came up empty... '}</Text>
        <Text className="text-center text-sm opacity-70">
          {hasCustomFilters
            ? 'Relax your filters and let’s find your next event.'
            : 'Try refreshing or adjusting your filters.'}
        </Text>
        <ResetFiltersButton />
      </Center>
    </UnderHeadings>
  );
}

const styles = StyleSheet.create({
  box: { height: EVENT_CAROUSEL_IMAGE_HEIGHT },
});
