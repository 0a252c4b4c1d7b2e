import { StyleSheet, View } from 'react-native';
import { currencyOf, type EventSummary } from '@/features/event-feeds/EventSummary';
import { useFlyerAspectRatio } from '@/features/event-feeds/useFlyerAspectRatio';
import { useNow } from '@/platform/device/useNow';
import { formatHomeTabEventCarouselItemDayAndTime } from '@/shell/text/dates';
import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Badge } from '@/ui/foundation/press/Badge';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { EventCarouselItemMatchTags } from '../card/EventCarouselItemMatchTags';
import { FEED_WIDTH } from '../feed/measures';

export const EVENT_CAROUSEL_ITEM_WIDTH = 0.65 * FEED_WIDTH;
export const EVENT_CAROUSEL_IMAGE_HEIGHT = 1.25 * EVENT_CAROUSEL_ITEM_WIDTH;
export const EVENT_CAROUSEL_ITEM_MARGIN = 16;

const STILL = { anim: false };
const MAX_FRIENDS = 4;

interface Props {
  event: EventSummary;
  onPress?: (event: EventSummary, flyerAspectRatio: number) => void;
}

export function EventCarouselItem({ event, onPress }: Props) {
  const now = useNow();
  const { onLoad, getAspectRatio } = useFlyerAspectRatio(event.flyer);
  const end = event.displayEndTime === false ? undefined : event.endUtc;
  const price = formatPriceWithCurrencyCode(event.minTicketPrice, currencyOf(event));

  function press() {
    haptic('light');
    onPress?.(event, getAspectRatio());
  }

  return (
    <Pressable role="link" onPress={press} className="gap-2 active:opacity-80" style={styles.card}>
      <View style={styles.picture}>
        <VexoImage.SmartCropped
          source={{ uri: event.flyer }}
          placeholder={event.flyerBlurHash}
          recyclingKey={event.flyer}
          aspectRatio={EVENT_CAROUSEL_ITEM_WIDTH / EVENT_CAROUSEL_IMAGE_HEIGHT}
          transformOptions={STILL}
          onLoad={onLoad}
        />
        {!!event.category && (
          <Badge variant="secondary" shape="pill" className="absolute top-2 left-2">
            <Text className="font-sans-medium">{event.category}</Text>
          </Badge>
        )}
        <EventCarouselItemFriendsGoing friendsAttending={event.friendsAttending} />
      </View>
      <View>
        <Text numberOfLines={1}>{event.name}</Text>
        <Text variant="muted" numberOfLines={1}>
          {event.location ? `${price} at ${event.location}` : price}
        </Text>
        <Text variant="muted" numberOfLines={2}>
          {formatHomeTabEventCarouselItemDayAndTime(event.startUtc, now, event.timezone, end)}
        </Text>
      </View>
      <EventCarouselItemMatchTags spotifyMatch={event.spotifyMatch} />
    </Pressable>
  );
}

function EventCarouselItemFriendsGoing({ friendsAttending }: Pick<EventSummary, 'friendsAttending'>) {
  if (!friendsAttending?.numAttending) return null;
  return (
    <View className="absolute bottom-2 left-2 flex-row pl-2">
      {friendsAttending.friends?.slice(0, MAX_FRIENDS).map(({ name, avi }, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two friends may have the same name
          key={`${name}-${position}`}
          className="-ml-2 size-9 overflow-hidden rounded-full border-2 border-background"
        >
          <VexoImage source={{ uri: avi }} transformOptions={{ width: 128 }} style={StyleSheet.absoluteFill} />
        </View>
      ))}
    </View>
  );
}

EventCarouselItem.Skeleton = function EventCarouselItemSkeleton() {
  return (
    <View className="gap-2.5" style={styles.card}>
      <Skeleton style={styles.picture} />
      <Skeleton width={0.8 * EVENT_CAROUSEL_ITEM_WIDTH} height={24} />
      <Skeleton width={170} height={9} />
      <Skeleton width={170} height={9} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: EVENT_CAROUSEL_ITEM_WIDTH, marginRight: EVENT_CAROUSEL_ITEM_MARGIN },
  picture: { height: EVENT_CAROUSEL_IMAGE_HEIGHT, borderRadius: 8, overflow: 'hidden' },
});
