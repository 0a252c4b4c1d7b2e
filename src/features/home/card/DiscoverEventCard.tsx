import { StyleSheet, View } from 'react-native';
import { DEFAULT_VEXO_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { currencyOf, type EventSummary, previewOf } from '@/features/event-feeds/EventSummary';
import { useFlyerAspectRatio } from '@/features/event-feeds/useFlyerAspectRatio';
import { useNow } from '@/platform/device/useNow';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { formatHomeTabEventCarouselItemDayAndTime } from '@/shell/text/dates';
import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { Row } from '@/ui/foundation/layout/stacks';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { CardBookmark } from './CardBookmark';
import { EventCarouselItemMatchTags } from './EventCarouselItemMatchTags';

/** Where a card is shown, for analytics. */
export type CardContext = { from: string; slug?: string };

interface Props {
  event: EventSummary;
  trackingLink?: string;
  trackingContext: CardContext;
}

const FLYER = { width: 84, height: 105 };
const FLYER_AS_SENT = { width: 336, height: 420, anim: false };

/** What analytics learn of an event. */
function factsOf(event: EventSummary) {
  const { id, url, flyer, flyerBlurHash, name, groupName, startUtc, endUtc, location, liked, timezone } = event;
  return {
    id,
    url,
    flyer,
    flyerBlurHash,
    name,
    groupName,
    startUtc,
    endUtc,
    location,
    liked,
    timezone,
    minTicketPrice: event.minTicketPrice,
    currency: currencyOf(event),
  };
}

/** An event as a row of a long list. */
export function DiscoverEventCard({ event, trackingLink = DEFAULT_VEXO_TRACKING_LINK, trackingContext }: Props) {
  const { id, spotifyMatch } = event;
  const now = useNow();
  const navigateToEvent = useNavigateToEvent();
  const { trackEvent } = useMixpanel();
  const { trackEventCardClick } = useTrackRudderStackEvent();
  const { onLoad, getAspectRatio } = useFlyerAspectRatio(event.flyer);

  function open() {
    void trackEventCardClick(id, { params: { ...trackingContext, eventId: id } });
    void trackEvent({
      eventName: `Mobile- Event Click - ${trackingContext.from}`,
      mixpanelEventParams: { event: factsOf(event), ...trackingContext },
    });
    haptic('light');
    navigateToEvent({
      url: event.url,
      trackingLink,
      flyerAspectRatio: getAspectRatio(),
      preRenderedEventDetails: { ...previewOf(event), venueName: event.location },
    });
  }

  const trackSave = () =>
    trackEvent({
      eventName: `Mobile- Event Card - Event Bookmark - ${trackingContext.from}`,
      mixpanelEventParams: factsOf(event),
    });

  const price = formatPriceWithCurrencyCode(event.minTicketPrice, currencyOf(event));
  const lineSize = spotifyMatch ? 'text-xs' : undefined;
  return (
    <View>
      <Pressable
        role="link"
        aria-label={`Event: ${event.name}`}
        accessibilityHint="Opens event details"
        onPress={open}
        className="flex-row gap-3 active:opacity-80"
      >
        <VexoImage
          source={{ uri: event.flyer }}
          placeholder={event.flyerBlurHash}
          recyclingKey={event.flyer}
          transformOptions={FLYER_AS_SENT}
          onLoad={onLoad}
          style={styles.flyer}
        />
        <View className="flex-1 gap-0.5">
          <Text numberOfLines={2} className="pr-8 text-sm">
            {event.name}
          </Text>
          <Text variant="muted" numberOfLines={1} className={lineSize}>
            {event.location ? `${price} · ${event.location}` : price}
          </Text>
          <Text variant="muted" numberOfLines={2} className={lineSize}>
            {formatHomeTabEventCarouselItemDayAndTime(event.startUtc, now, event.timezone)}
          </Text>
          {spotifyMatch && (
            <View className="mt-1">
              <EventCarouselItemMatchTags spotifyMatch={spotifyMatch} />
            </View>
          )}
        </View>
      </Pressable>
      <CardBookmark eventId={id} onSaved={trackSave} />
    </View>
  );
}

export const EventCardSkeleton = () => (
  <Row align="start">
    <Skeleton style={styles.flyer} />
    <View className="flex-1 gap-2">
      <Row justify="between">
        <Skeleton width={200} height={16} className="shrink" />
        <Skeleton width={16} height={16} />
      </Row>
      <Skeleton width={150} height={14} />
      <Row justify="between">
        <Skeleton width={100} height={14} />
        <Skeleton width={50} height={20} />
      </Row>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  flyer: { ...FLYER, marginVertical: 2, borderRadius: 4 },
});
