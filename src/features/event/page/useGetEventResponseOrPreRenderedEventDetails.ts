import { useState } from 'react';
import { MINUTE_MS } from '@/domain/units';
import { type EventLink, type LockedEvent, useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { getErrorCode } from '@/services/api/errors';
import { happened } from '@/services/api/happened';
import type { PreRenderedEventDetails } from '@/shell/navigation/params/event/preRenderedEventDetails';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { buildPlaceholderEvent } from './buildPlaceholderEvent';

interface Input {
  link: EventLink;
  /** While another screen lies on top, nothing is fetched. */
  isOnEventPage: boolean;
  preRenderedEventDetails?: PreRenderedEventDetails;
}

/** How old the record may be when somebody comes back to it. */
const MAX_AGE_MS = 5 * MINUTE_MS;

/** The event of a link, and what its preview tells until the event is there. */
export function useGetEventResponseOrPreRenderedEventDetails({ link, isOnEventPage, preRenderedEventDetails }: Input) {
  const { data, dataUpdatedAt, error, isFetching, refetch } = useGetEventByUrl(link, { enabled: isOnEventPage });

  // A page stays open in a pocket for hours, and nobody may pay for a date that has changed meanwhile.
  const [isReadingAnew, setIsReadingAnew] = useState(false);
  useWhenInSight(async () => {
    if (!isOnEventPage || !data?.passwordUnlocked || Date.now() - dataUpdatedAt < MAX_AGE_MS) return;
    void happened('ticketsOnSaleChanged', { eventId: data.eventData.eventId });
    setIsReadingAnew(true);
    await refetch({ cancelRefetch: false });
    setIsReadingAnew(false);
  });

  // A new password begins without an answer. Until one comes, the last lock stays on the screen.
  const [lock, setLock] = useState<LockedEvent>();
  if (data && !data.passwordUnlocked && data !== lock) setLock(data);
  const answer = data ?? lock;

  const isInitialLoading = !answer && !error;
  const placeholder =
    isInitialLoading && preRenderedEventDetails ? buildPlaceholderEvent(preRenderedEventDetails) : undefined;

  return {
    eventResponse: answer ?? placeholder,
    isInitialLoading,
    // What is read anew goes unseen: the buttons stay as they are.
    isFetching: isFetching && !isInitialLoading && !isReadingAnew,
    isNotFound: getErrorCode(error) === 'NOT_FOUND',
    error,
    refetch,
  };
}
