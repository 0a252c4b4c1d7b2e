import { alert } from '@/platform/dialogs/alert';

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
