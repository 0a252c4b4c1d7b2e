import { StyleSheet, View } from 'react-native';
import { HIDDEN_LOCATION_COPY } from '@/domain/events/eventDefaults';
import { type EventSummary, previewOf } from '@/features/event-feeds/EventSummary';
import { GroupEventCard } from '@/features/org-look/GroupEventCard';
import { useNow } from '@/platform/device/useNow';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { formatEventDateTime } from '@/shell/text/dates';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export function GroupProfileEvent({ event }: { event: EventSummary }) {
  const now = useNow();
  const navigateToEvent = useNavigateToEvent();
  return (
    <View style={styles.row}>
      <GroupEventCard
        source="profile"
        eventId={event.id}
        groupId={event.groupId}
        eventName={event.name}
        flyer={event.flyer}
        flyerBlurHash={event.flyerBlurHash}
        isFree={event.isRSVPEvent}
        subtitle1={event.location || HIDDEN_LOCATION_COPY}
        subtitle2={formatEventDateTime(event.startUtc, event.timezone)}
        status={new Date(event.endUtc) < now ? 'ended' : undefined}
        multiSessionEvent={event.multiSessionEvent}
        backgroundColor={GlobalColors.item}
        showManageAction={false}
        mixpanelParams={{ eventName: 'Mobile-  View Event-  Organizer Profile' }}
        navigateMethod={(flyerAspectRatio) =>
          navigateToEvent({ url: event.url, flyerAspectRatio, preRenderedEventDetails: previewOf(event) })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: Spacing.S } });
