import { StyleSheet, View } from 'react-native';
import { CardImage, EVENT_IMAGE_HEIGHT } from '@/features/org-look/CardImage';
import { EventCardAction } from '@/features/org-look/EventCardAction';
import { GROUP_EVENT_CARD_HEIGHT } from '@/features/org-look/GroupEventCard';
import { MetricsTable } from '@/features/org-look/MetricsTable';
import { useNavigateToMultiSessionEventManagementPage } from '@/shell/navigation/go/organizer';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CardShadow, LegacyCard } from './LegacyCard';
import type { SeriesItem } from './useEventItems';

const STEP = 5;
/** The flyers' places in the stack. The last is drawn on top. */
const PLACES = [3, 2, 1, 0];

/** All dates of a series as one card, under a stack of their flyers. */
export function MultiSessionEventGroup({
  multiSessionEventGroup,
  groupId,
}: {
  multiSessionEventGroup: SeriesItem;
  groupId: string;
}) {
  const { multiSessionEvent: series, events } = multiSessionEventGroup;
  const navigateToSeries = useNavigateToMultiSessionEventManagementPage();

  return (
    <PressableScaled onPress={() => navigateToSeries({ mseId: series.id, groupId })}>
      <LegacyCard>
        <View style={styles.content}>
          <View style={styles.stack}>
            {PLACES.map((place) => (
              <View key={place} style={[CardShadow, styles.flyer, { left: STEP * place, bottom: STEP * place }]}>
                <CardImage image={(events[place] ?? events[0]).flyer} imageHeight={EVENT_IMAGE_HEIGHT} />
              </View>
            ))}
          </View>
          <View style={styles.names}>
            <Paragraph variants={['italic', 'grey']}>Event Series</Paragraph>
            <Header variants={['h4']} numberOfLines={1}>
              {series.name || 'Test Name'}
            </Header>
          </View>
          <MetricsTable>
            <MetricsTable.Metric label="Events" value={series.total ?? 0} />
          </MetricsTable>
          <EventCardAction />
        </View>
      </LegacyCard>
    </PressableScaled>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: GROUP_EVENT_CARD_HEIGHT, gap: Spacing.XL, justifyContent: 'space-between' },
  stack: { height: EVENT_IMAGE_HEIGHT + 20 },
  flyer: { position: 'absolute', width: '95%' },
  names: { gap: Spacing.XS },
});
