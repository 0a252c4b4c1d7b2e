import { useState } from 'react';
import { type EventLink, type LockedEvent, useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { getErrorCode } from '@/services/api/errors';
import type { PreRenderedEventDetails } from '@/shell/navigation/params/event/preRenderedEventDetails';
import { MAX_AGE_MS } from '@/shell/page/useFreshOnReturn';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { buildPlaceholderEvent } from './buildPlaceholderEvent';

interface Input {
  link: EventLink;
  /** While another screen lies on top, nothing is fetched. */
  isOnEventPage: boolean;
  preRenderedEventDetails?: PreRenderedEventDetails;
}

/** The event of a link, and what its preview tells until the event is there. */
export function useGetEventResponseOrPreRenderedEventDetails({ link, isOnEventPage, preRenderedEventDetails }: Input) {
  const { data, dataUpdatedAt, error, isFetching, refetch } = useGetEventByUrl(link, { enabled: isOnEventPage });

  // A page stays open in a pocket for hours, and nobody may pay for a date that has changed meanwhile.
  const [isReadingAnew, setIsReadingAnew] = useState(false);
  useWhenInSight(async () => {
    if (!isOnEventPage || !data?.passwordUnlocked || Date.now() - dataUpdatedAt < MAX_AGE_MS) return;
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
