import { useEffect } from 'react';
import { WAITLIST_ENTRY_STATUS_OFFERED, WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED } from '@/domain/waitlist/statuses';
import { useOfferCountdown } from '@/features/order-look/useOfferCountdown';
import { useGetWaitlistEntryById } from '@/features/waitlist/waitlistEntries';
import { isRefusal } from '@/services/api/errors';
import { useSession } from '@/services/session/SessionContext';

const SHOWN_STATUSES: string[] = [WAITLIST_ENTRY_STATUS_OFFERED, WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED];

/** The tickets that a link offers to the signed-in person, with the time that is left to take them. */
export function useWaitlistOffer({ waitlistEntryId = '', eventId }: { waitlistEntryId?: string; eventId: string }) {
  const { isAccountSession } = useSession();
  // Nothing tells this phone when an offer comes or goes, so each visit asks the server.
  const query = useGetWaitlistEntryById(
    { waitlistEntryId },
    { enabled: !!waitlistEntryId && isAccountSession, refetchOnMount: 'always' },
  );
  const { refetch } = query;
  const entry = query.data?.waitlistEntry;
  const { status, offer } = entry ?? {};

  const isOffered = status === WAITLIST_ENTRY_STATUS_OFFERED;
  const { displayString, minutes, isComplete } = useOfferCountdown(isOffered ? offer?.expiresAt : undefined);
  // A phone's clock may be fast: only the server knows whether the offer has run out.
  const mayHaveRunOut = isOffered && isComplete;
  useEffect(() => {
    if (!mayHaveRunOut) return;
    void refetch();
    // The server goes on selling for a while, and doesn't tell when it ends.
    const timer = setInterval(refetch, 30_000);
    return () => clearInterval(timer);
  }, [mayHaveRunOut, refetch]);

  const isForThisEvent = entry?.eventUniqueId === eventId && SHOWN_STATUSES.includes(entry.status);
  return {
    waitlistEntry: isForThisEvent
      ? { ...entry, countdownDisplayTime: displayString, countdownDisplayMinutes: minutes, hasRunOut: !isOffered }
      : undefined,
    isLoading: query.isLoading,
    /** Whoever has an offer must not be sent to the tickets that everybody can buy, or to none. */
    hasFailed: query.isError && !entry && !isRefusal(query.error),
    refetch,
  };
}
