import { useQuery } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { AT_EACH_VISIT, type QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { safeLocaleString, useLocale, withCurrency } from '@/shell/text/money';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { MultiSessionAnalyticsViewMoreModal } from './MultiSessionAnalyticsViewMoreModal';

const SHOWN = ['mseRevenue', 'mseTickets', 'msePageVisits', 'mseConversion'] as const;

/** The figures of a series, one card each. */
export function MultiSessionAnalytics({ mseId, groupId }: { mseId: string; groupId: string }) {
  const series = useGetMultiSessionEvent({ id: mseId, groupId });
  const figures = useGetMultiSessionSectionalData(
    { groupId, mseId, dataPoints: ['msePageVisits', 'mseConversion', 'mseTickets', 'mseRevenue'] },
    AT_EACH_VISIT,
  );
  useFreshOnReturn(figures);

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

const useGetMultiSessionSectionalData = (
  input: RouterInputs['multiSessionEvents']['getMultiSessionSectionalData'],
  options?: QueryChoices,
) => useQuery(trpc.multiSessionEvents.getMultiSessionSectionalData.queryOptions(input, options));

type CardProps = PropsWithChildren<{ onPress?: () => void; style?: StyleProp<ViewStyle> }>;

const AnalyticsCard = ({ onPress, style, children }: CardProps) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
  >
    {children}
  </Pressable>
);

type MultiSessionCrossSection = RouterOutputs['multiSessionEvents']['getMultiSessionSectionalData'][number];

function MultiSessionAnalyticsCrossSection({ crossSection }: { crossSection: MultiSessionCrossSection }) {
  const { title, mainValue, label } = crossSection;
  const locale = useLocale();
  return (
    <>
      <Paragraph variants={['grey', 'medium']}>{title}</Paragraph>
      <Header variants={['h2']}>{write(mainValue, locale)}</Header>
      {!!label && <Paragraph variants={['xs', 'grey']}>{label}</Paragraph>}
    </>
  );
}

function write(mainValue: MultiSessionCrossSection['mainValue'], locale: string) {
  const { type, value = 0, currency } = mainValue ?? {};
  if (type === 'percentage') return `${value}%`;
  if (type !== 'currency') return safeLocaleString(value, locale);
  return withCurrency(locale, value, currency ?? 'USD', { minimumFractionDigits: Number.isInteger(value) ? 0 : 2 });
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  cards: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.L },
  card: { padding: Spacing.XL, gap: Spacing.S, borderRadius: BorderRadius.M, backgroundColor: Colors.backgroundDarker },
  pressed: { opacity: 0.5 },
});
