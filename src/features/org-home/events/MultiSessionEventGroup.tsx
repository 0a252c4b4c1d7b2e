import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CardImage, EVENT_IMAGE_HEIGHT } from '@/features/org-look/CardWithImage';
import { EventCardAction } from '@/features/org-look/EventCardAction';
import { GROUP_EVENT_CARD_HEIGHT } from '@/features/org-look/GroupEventCard';
import { MetricsTable } from '@/features/org-look/MetricsTable';
import { useNavigateToMultiSessionEventManagementPage } from '@/shell/navigation/go/organizer';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';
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

const DefaultCardStyles: ViewStyle = {
  width: '100%',
  minHeight: normalize(100),
  gap: Spacing.S,
  paddingTop: Spacing.XL,
  paddingHorizontal: Spacing.L,
  paddingBottom: Spacing.XXL,
  borderRadius: BorderRadius.L,
};

const CardShadow: ViewStyle = {
  borderRadius: BorderRadius.L,
  backgroundColor: Colors.opacityFull,
  boxShadow: `${Spacing.S}px ${Spacing.S}px 13.16px ${toRGBA(Colors.opacityFull, 0.81)}`,
};

const LegacyCard = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <View style={CardShadow}>
    <LinearGradient colors={Colors.backGroundGradient} start={[0, 0]} end={[1, 1]} style={DefaultCardStyles}>
      {!!title && <Header variants={['h4']}>{title}</Header>}
      {children}
    </LinearGradient>
  </View>
);

const styles = StyleSheet.create({
  content: { minHeight: GROUP_EVENT_CARD_HEIGHT, gap: Spacing.XL, justifyContent: 'space-between' },
  stack: { height: EVENT_IMAGE_HEIGHT + 20 },
  flyer: { position: 'absolute', width: '95%' },
  names: { gap: Spacing.XS },
});
