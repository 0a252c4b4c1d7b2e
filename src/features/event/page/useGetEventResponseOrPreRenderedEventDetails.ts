import { useState } from 'react';
import { type EventLink, type LockedEvent, useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { getErrorCode } from '@/services/api/errors';
import type { PreRenderedEventDetails } from '@/shell/navigation/params/event/preRenderedEventDetails';
import { buildPlaceholderEvent } from './buildPlaceholderEvent';

interface Input {
  link: EventLink;
  /** While another screen lies on top, nothing is fetched. */
  isOnEventPage: boolean;
  preRenderedEventDetails?: PreRenderedEventDetails;
}

/** The event of a link, and what its preview tells until the event is there. */
export function useGetEventResponseOrPreRenderedEventDetails({ link, isOnEventPage, preRenderedEventDetails }: Input) {
  const { data, error, isFetching, refetch } = useGetEventByUrl(link, { enabled: isOnEventPage });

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
    isFetching: isFetching && !isInitialLoading,
    isNotFound: getErrorCode(error) === 'NOT_FOUND',
    error,
    refetch,
  };
}
