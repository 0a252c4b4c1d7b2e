/*
 * Shows an event as a result row and opens its page on a press. The row remembers the proportions
 * of its flyer once loaded and sends them along with the event's details, while useOpenResult
 * receives both the navigation and the analytics parameters.
 */
import { useState } from 'react';
import { getThisDayOfWeekOrDate } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';
import { DEFAULT_VEXO_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { useNow } from '@/platform/device/useNow';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { FLYER_RADIUS } from '../parts/constants';
import type { EventRow } from '../parts/searchProcedures';
import { ResultRow } from './ResultRow';
import { useOpenResult } from './useOpenResult';

type Props = { event: EventRow; searchQuery: string; eventType: 'event' | 'featuredEvent' };

export function EventSearchResultElement({ event, searchQuery, eventType }: Props) {
  const { id, url, startingTicketPriceCTA, ...preRenderedEventDetails } = event;
  const now = useNow();
  const navigateToEvent = useNavigateToEvent();
  const openResult = useOpenResult();
  // The shape is kept with its flyer: a recycled row must not take over that of another one.
  const [loaded, setLoaded] = useState<{ flyer: string; aspectRatio: number }>();
  // Falls back to a square until this very flyer has loaded. If a row that stored 0.8 for one
  // flyer is reused for another, the addresses differ and the ratio is 1 again, with no effect
  // needed to reset it.
  const flyerAspectRatio = loaded?.flyer === event.flyer ? loaded.aspectRatio : 1;

  const day = getThisDayOfWeekOrDate(dateInZone(event.startUtc, event.timezone), now, false);
  // Measured by the end, so an event under way is not past.
  const isPastEvent = new Date(event.endUtc) < now;

  return (
    <ResultRow
      imageProps={{
        image: event.flyer,
        imageBlurHash: event.flyerBlurHash,
        imageBorderRadius: FLYER_RADIUS,
        // A flyer of 400 by 500 gives 0.8. Sizes of 0 by 0 give NaN, which the fallback turns into
        // 1.
        onLoad: ({ width, height }) => setLoaded({ flyer: event.flyer, aspectRatio: width / height || 1 }),
      }}
      textProps={{
        title: event.name,
        subtitles: [
          { text: startingTicketPriceCTA },
          { text: day.charAt(0).toUpperCase() + day.slice(1) },
          { text: event.groupName, truncate: true },
        ],
      }}
      lowOpacity={isPastEvent}
      onPress={() =>
        openResult(
          () =>
            navigateToEvent({
              url,
              trackingLink: DEFAULT_VEXO_TRACKING_LINK,
              flyerAspectRatio,
              preRenderedEventDetails,
            }),
          {
            listType: eventType,
            searchQuery,
            eventName: event.name,
            startingPrice: startingTicketPriceCTA,
            date: day,
            isPastEvent,
          },
        )
      }
    />
  );
}
