import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { getSession, isAccountAuth } from '@/services/session/session';
import type { Wish } from './saving/useSave';

/** Saves an event after the sign-in prompt, if there is no session yet. */
export function useSaveAfterSignIn(save: (wish: Wish) => void) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const onAuthSuccess = (eventId: string) => {
    if (isAccountAuth(getSession().auth)) save({ eventId, liked: true });
  };
  return (eventId: string) => openAuthAnywhereModal({ callbacks: { onAuthSuccess: () => onAuthSuccess(eventId) } });
}
