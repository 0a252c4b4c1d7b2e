import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import {
  type AccountProfileReference,
  getAccountProfileUrl,
  getGroupProfileUrl,
  type ProfileReference,
} from '../profileUrls';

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

export function useNavigateToAccountProfile() {
  const { push } = useSafeRouter();
  return (profile: AccountProfileReference) => push(getAccountProfileUrl(profile));
}

export function useNavigateToAlertPreferences() {
  const { push } = useSafeRouter();
  return (groupId: string) => push(`/account/accountSettings/alertPreferences/${groupId}`);
}

export function useNavigateToGroupProfile() {
  const { push } = useSafeRouter();
  return (profile: ProfileReference) => push(getGroupProfileUrl(profile));
}

export function useNavigateToSharecut() {
  const { push } = useSafeRouter();
  return () => push('/sc/dashboard');
}
