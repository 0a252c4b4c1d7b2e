import { ActivityIndicator, StyleSheet } from 'react-native';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { failureOf, LoadFailure } from '@/ui/foundation/layout/LoadFailure';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AnalyticsCard } from './AnalyticsCard';
import { MultiSessionAnalyticsCrossSection } from './MultiSessionAnalyticsCrossSection';
import { MultiSessionAnalyticsViewMoreModal } from './MultiSessionAnalyticsViewMoreModal';
import { useGetMultiSessionSectionalData } from './useGetMultiSessionSectionalData';

const SHOWN = ['mseRevenue', 'mseTickets', 'msePageVisits', 'mseConversion'] as const;

export function MultiSessionAnalytics({ mseId, groupId }: { mseId: string; groupId: string }) {
  const series = useGetMultiSessionEvent({ id: mseId, groupId });
  const figures = useGetMultiSessionSectionalData({
    groupId,
    mseId,
    dataPoints: ['msePageVisits', 'mseConversion', 'mseTickets', 'mseRevenue'],
  });

  const failure = failureOf(series) ?? failureOf(figures);
  if (failure) return <LoadFailure {...failure} onRetry={() => Promise.all([series.refetch(), figures.refetch()])} />;
  if (!series.data || !figures.data)
    return <ActivityIndicator aria-label="Loading" color={Colors.white} style={styles.spinner} />;

  const byType = new Map(figures.data.map((figure) => [figure.type, figure]));
  return (
    <PageScrollView contentContainerStyle={styles.cards}>
      {SHOWN.flatMap((type) => byType.get(type) ?? []).map((figure) => (
        <AnalyticsCard key={figure.type}>
          <MultiSessionAnalyticsCrossSection crossSection={figure} />
        </AnalyticsCard>
      ))}
      <MultiSessionAnalyticsViewMoreModal mse={series.data} />
      <TabBarSpacingView />
    </PageScrollView>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  cards: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.L },
});
