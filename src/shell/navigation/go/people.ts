import type { Href } from 'expo-router';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import {
  type AccountProfileReference,
  getAccountProfileUrl,
  getGroupProfileUrl,
  type ProfileReference,
} from '../profileUrls';

/** These pages also open from other tabs. The anchor puts the profile below them, so that its tab leads back to it. */
export function useNavigateToAccount() {
  const { push } = useSafeRouter();
  const open = (page: Href) => push(page, { withAnchor: true });
  return {
    navigateToAccountSettings: () => open('/account/accountSettings'),
    navigateToEditProfile: () => open('/account/editProfile'),
    navigateToFollowers: () => open('/account/social/followers'),
    navigateToFollowing: () => open('/account/social/following'),
    navigateToNotifications: () => open('/account/notifications'),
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
