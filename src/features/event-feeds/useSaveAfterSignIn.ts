import { useEffect, useRef } from 'react';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { queryClient, trpc, trpcClient } from '@/services/api/trpc';
import { getSession, isAccountAuth } from '@/services/session/session';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

/** Past the cache, which a sign-in empties. */
async function loadSavedIds(cacheScope: string) {
  const saved = await trpcClient.events.getLikedEventIds.query({ cacheScope });
  queryClient.setQueryData(trpc.events.getLikedEventIds.queryKey({ cacheScope }), saved);
  return saved.ids;
}

/**
 * Saves an event for somebody whose saved events aren't known yet, after the sign-in prompt if there is no session.
 * The server only toggles, and the account may have saved this event long ago.
 */
export function useSaveAfterSignIn(toggle: (input: { eventId: string }) => void, onError?: () => void) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { run } = useOneAtATime();
  // The toggle that knows the new account is that of a later drawing.
  const latestToggle = useRef(toggle);
  useEffect(() => {
    latestToggle.current = toggle;
  });

  async function save(eventId: string) {
    const { auth } = getSession();
    if (!isAccountAuth(auth)) return;
    const ids = await loadSavedIds(auth.userId).catch(() => onError?.());
    if (ids && !ids.includes(eventId)) latestToggle.current({ eventId });
  }

  return (eventId: string) =>
    openAuthAnywhereModal({ callbacks: { onAuthSuccess: () => void run(() => save(eventId)) } });
}
