import { ChevronRight } from 'lucide-react-native';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { NextEventCard } from './next-events/NextEventCard';
import { NextEventsSkeleton } from './next-events/NextEventsSkeleton';
import { NextEventsStrip } from './next-events/NextEventsStrip';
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
