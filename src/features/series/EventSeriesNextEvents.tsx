import { ChevronRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { NextEventCard } from './next-events/NextEventCard';
import { useGetNextMultiSessionEvents } from './next-events/useGetNextMultiSessionEvents';

interface Props {
  /** The series that the event belongs to. */
  mse?: { id: string; url: string } | null;
  eventId: string;
}

/** The next dates of the series that an event belongs to. */
export function EventSeriesNextEvents({ mse, eventId }: Props) {
  const { palette } = useEventPageContext();
  const { push } = useSafeRouter();
  const { data, isLoading } = useGetNextMultiSessionEvents({ eventId, id: mse?.id ?? '', limit: 5 });

  if (isLoading) return <NextEventsSkeleton />;
  // Dates that failed to load leave the way to the series.
  if (!mse || data?.upcomingEvents.length === 0) return null;

  return (
    <Animated.View entering={FadeIn.duration(300)} className="gap-3">
      <View className="flex-row items-center justify-between">
        <Paragraph
          role="heading"
          variants="semibold"
          style={{ color: palette.textPrimary, fontSize: EventTextSize.line }}
        >
          More Dates
        </Paragraph>
        <PressableScaled role="link" scaleTo={0.95} withHaptic onPress={() => push(`/series/${mse.url}`)}>
          <View
            className="flex-row items-center gap-1 rounded-lg px-3 py-2"
            style={{ backgroundColor: palette.backgroundLighter }}
          >
            <Paragraph variants="small" style={{ color: palette.invertedTextColor }}>
              View All
            </Paragraph>
            <ChevronRight size={12} color={palette.invertedTextColor} />
          </View>
        </PressableScaled>
      </View>
      <NextEventsStrip>
        {data?.upcomingEvents.map((event) => (
          <NextEventCard key={event._id} event={event} />
        ))}
      </NextEventsStrip>
    </Animated.View>
  );
}

/** Runs from edge to edge of the screen, over the page's own margins. */
const NextEventsStrip = ({ children }: PropsWithChildren) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ marginHorizontal: -Spacing.L }}
    contentContainerStyle={{ gap: Spacing.M, paddingHorizontal: Spacing.L }}
  >
    {children}
  </ScrollView>
);

function NextEventsSkeleton() {
  const { palette } = useEventPageContext();
  const bar = (height: number, width: number, borderRadius: number) => (
    <LegacySkeleton {...{ height, width, borderRadius }} lightMode={palette.lightMode} />
  );

  return (
    <Animated.View exiting={FadeOut.duration(300)} className="gap-3" role="progressbar" aria-label="Loading more dates">
      <View className="flex-row items-center justify-between">
        {bar(24, 100, 6)}
        {bar(32, 80, 8)}
      </View>
      <NextEventsStrip>
        <Skeletons count={3}>
          <View
            className="size-64 justify-between rounded-2xl p-4"
            style={{ backgroundColor: palette.backgroundLighter }}
          >
            <View className="gap-2">
              {bar(32, 180, 6)}
              {bar(16, 120, 4)}
            </View>
            <View className="gap-2">
              {bar(20, 160, 4)}
              {bar(28, 90, 8)}
            </View>
          </View>
        </Skeletons>
      </NextEventsStrip>
    </Animated.View>
  );
}
