import { StyleSheet, View } from 'react-native';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { DEFAULT_EVENTSERIES_TRACKING_LINK } from '@/domain/links/trackingLinks';
import type { MultiSessionChildEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useNow } from '@/platform/device/useNow';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { EventStatusButton, STATUS_BUTTON_WIDTH } from './EventStatusButton';

interface Props {
  event: MultiSessionChildEvent;
  mseId?: string;
  groupId?: string;
  /** True while the people who run the series change it. */
  isEditing: boolean;
  onPress?: () => void;
  trackingLink?: string;
}

/** Beside the status button of a small phone the line is too long, and would break in the middle of a word. */
const breakableBeforeTime = (line: string) => line.replace('\u00A0at\u00A0', ' at\u00A0');

/** One date of a series. */
export function MultiSessionEventPageEventListItem({
  event,
  mseId = '',
  groupId,
  isEditing,
  onPress,
  trackingLink,
}: Props) {
  const { name, flyer, startUtc, endUtc, timezone, venue, soldOut, status, canUpdateStatus } = event;
  const now = useNow();
  const openEvent = useOpenEvent({ groupId: isEditing ? groupId : undefined, trackingLink });
  const canChangeStatus = isEditing && !!groupId && canUpdateStatus && (status === 'live' || status === 'draft');

  return (
    <View>
      <PressableScaled
        role="link"
        onPress={() => {
          openEvent(event);
          onPress?.();
        }}
        animatedViewProps={{ style: styles.card }}
      >
        <VexoImage
          source={{ uri: flyer }}
          recyclingKey={event._id}
          transformOptions={{ width: 100, height: 100 }}
          style={styles.flyer}
        />
        <View style={styles.texts}>
          <Paragraph variants={['medium', 'tracking-tight', 'bold']}>{name}</Paragraph>
          <Paragraph variants={['xs', 'tracking-tight', 'grey']}>
            {breakableBeforeTime(getEventPageDateDisplay(startUtc, endUtc, timezone, now, false))}
          </Paragraph>
          {venue && <Paragraph variants={['xs', 'tracking-tight', 'grey']}>{venue.name}</Paragraph>}
        </View>
        <View style={[styles.side, canChangeStatus && styles.besideButton]}>
          {soldOut && <Paragraph variants={['xs', 'tracking-tight', 'grey']}>Sold out</Paragraph>}
        </View>
      </PressableScaled>
      {/* A screen reader reaches nothing inside a button, so this one stands beside the card. */}
      {canChangeStatus && (
        <EventStatusButton {...{ mseId, groupId, status }} eventId={event._id} isBelowText={soldOut} />
      )}
    </View>
  );
}

interface From {
  /** The organization's id, for the people who run the series. */
  groupId?: string;
  trackingLink?: string;
}

/** Opens an event of a series: its public page, or the organizer's. */
function useOpenEvent({ groupId, trackingLink = DEFAULT_EVENTSERIES_TRACKING_LINK }: From) {
  const { push } = useSafeRouter();
  const { trackEvent } = useMixpanel();
  const navigateToEvent = useNavigateToEvent();

  return ({ _id, url }: { _id: string; url: string }) => {
    if (!groupId) return navigateToEvent({ url, trackingLink });
    trackEvent({
      eventName: 'Mobile- Multi Session Event- Event Overview Navigate',
      mixpanelEventParams: { eventId: _id },
    });
    push(`/groups/${groupId}/event/${_id}?t=${encodeURIComponent(trackingLink)}`);
  };
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.S,
    borderRadius: BorderRadius.M,
    backgroundColor: GlobalColors.item,
  },
  flyer: { minWidth: '15%', aspectRatio: 0.8, borderRadius: BorderRadius.M },
  texts: { flex: 1, gap: Spacing.XXS },
  side: { alignItems: 'flex-end' },
  besideButton: { alignSelf: 'flex-start', width: STATUS_BUTTON_WIDTH },
});
