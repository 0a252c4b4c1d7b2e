import { View } from 'react-native';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { EventVisualsContextProvider } from '@/features/event-visuals/EventVisualsContext';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { SeriesEditor } from './SeriesEditor';
import { hasDates, SeriesFacts } from './SeriesFacts';

interface Props {
  series: MultiSessionEvent;
  /** The two ids are given to the people who run the series. */
  groupId?: string;
  mseId?: string;
  refetch: () => unknown;
  asyncRefresh: () => void;
}

const palette = getEventPagePalette({ lightMode: false, accentColor: Colors.primary });

export const MultiSessionEventPageHeader = ({ series, groupId, mseId, ...refreshing }: Props) => (
  <EventVisualsContextProvider palette={palette}>
    <View style={{ gap: Spacing.M, padding: Spacing.L, paddingBottom: Spacing.M }}>
      {!hasDates(series) ? (
        <UnreadableSeries />
      ) : groupId && mseId ? (
        <SeriesEditor series={series} groupId={groupId} mseId={mseId} {...refreshing} />
      ) : (
        <SeriesFacts series={series} />
      )}
    </View>
  </EventVisualsContextProvider>
);

const UnreadableSeries = () => (
  <>
    <Paragraph variants={['xl', 'tracking-tight']}>Error loading event</Paragraph>
    <Skeletons count={3}>
      <LegacySkeleton height={Spacing.XXL} borderRadius={BorderRadius.M} />
    </Skeletons>
  </>
);
