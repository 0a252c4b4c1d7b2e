import { alert } from '@/platform/alert';

/** Asks before an organization is unfollowed. */
export const withUnfollowAlert = (unfollow: () => void, name = 'this organization') =>
  alert(`Unfollowing ${name}`, 'Are you sure you want to unfollow this organization?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Unfollow', onPress: unfollow },
  ]);
