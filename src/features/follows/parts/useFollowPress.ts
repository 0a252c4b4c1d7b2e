import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { haptic } from '@/ui/foundation/press/haptics';

type Options = { isFollowing: boolean; follow: () => void; askToUnfollow: () => void };

/** The press of a follow button. A sign-in leads on to the follow, never to an unfollow that nobody asked for. */
export function useFollowPress({ isFollowing, follow, askToUnfollow }: Options) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  return () => {
    haptic('light');
    if (isFollowing) askToUnfollow();
    else openAuthAnywhereModal({ callbacks: { onAuthSuccess: follow } });
  };
}
