import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { alert } from '@/platform/dialogs/alert';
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

/** Asks before somebody is unfollowed. */
export const withUnfollowAlert = (
  unfollow: () => void,
  name?: string,
  kind: 'organization' | 'account' = 'organization',
) =>
  alert(`Unfollowing ${name ?? `this ${kind}`}`, `Are you sure you want to unfollow this ${kind}?`, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Unfollow', onPress: unfollow },
  ]);
