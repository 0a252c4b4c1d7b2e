import { useMemo } from 'react';
import { useCountdown } from '@/features/event-look/useCountdown';
import { useGetWaitlistEntryById } from '@/features/waitlist/useGetWaitlistEntryById';
import {
  WAITLIST_ENTRY_STATUS_OFFERED,
  WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED,
  type WaitlistEntry,
} from '@/features/waitlist/waitlistEntry';
import { useSession } from '@/services/session/SessionContext';

const SHOWN_STATUSES: string[] = [WAITLIST_ENTRY_STATUS_OFFERED, WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED];

function getSecondsLeft(status?: WaitlistEntry['status'], expiresAt?: string | null) {
  if (status !== WAITLIST_ENTRY_STATUS_OFFERED || !expiresAt) return 0;
  return Math.max(0, Math.floor((Date.parse(expiresAt) - Date.now()) / 1000));
}

/** The tickets that a link offers to the signed-in person, with the time that is left to take them. */
export function useWaitlistOffer({ waitlistEntryId = '', eventId }: { waitlistEntryId?: string; eventId: string }) {
  const { isAccountSession } = useSession();
  const { data } = useGetWaitlistEntryById({ waitlistEntryId }, { enabled: !!waitlistEntryId && isAccountSession });
  const entry = data?.waitlistEntry;
  const { status, offer } = entry ?? {};

  // The countdown starts anew with each other number, so this one may not change with every draw.
  const initialSeconds = useMemo(() => getSecondsLeft(status, offer?.expiresAt), [status, offer?.expiresAt]);
  const { displayString, minutes } = useCountdown({ initialSeconds });

  if (!entry || entry.eventUniqueId !== eventId || !SHOWN_STATUSES.includes(entry.status)) return undefined;
  return { ...entry, countdownDisplayTime: displayString, countdownDisplayMinutes: minutes };
}
