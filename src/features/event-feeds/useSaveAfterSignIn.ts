import { useEffect, useRef } from 'react';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { getSession, isAccountAuth } from '@/services/session/session';
import type { Wish } from './saving/useSave';

/** Saves an event after the sign-in prompt, if there is no session yet. */
export function useSaveAfterSignIn(save: (wish: Wish) => void) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  // Only a later render's `save` knows the account that has just signed in, so the newest one is kept.
  const latestSave = useRef(save);
  useEffect(() => {
    latestSave.current = save;
  });

  const onAuthSuccess = (eventId: string) => {
    if (isAccountAuth(getSession().auth)) latestSave.current({ eventId, liked: true });
  };
  return (eventId: string) => openAuthAnywhereModal({ callbacks: { onAuthSuccess: () => onAuthSuccess(eventId) } });
}
