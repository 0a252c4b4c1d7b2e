import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToAccount() {
  const { push } = useSafeRouter();
  return {
    navigateToAccountSettings: () => push('/account/accountSettings'),
    navigateToEditProfile: () => push('/account/editProfile'),
    navigateToFollowers: () => push('/account/social/followers'),
    navigateToFollowing: () => push('/account/social/following'),
    navigateToNotifications: () => push('/account/notifications'),
  };
}
