const hiddenForAccounts = [
  '(index)/(tabs)/(orgTab)/groups/create',
  '(index)/(tabs)/(orgTab)/groups/create/select-country',
  '(index)/(tabs)/(orgTab)/groups/[groupId]/finance/add-bank-account',
  '(index)/(tabs)/(orgTab)/groups/[groupId]/finance/[payoutMethodId]',
  '(index)/(tabs)/(orgTab)/groups/[groupId]/event/[eventId]/scan',
  '(index)/(tabs)/(orgTab)/groups/[groupId]/event/[eventId]/tap-to-pay/checkout',
  '(index)/(tabs)/(orgTab)/create',
];

const shownWhenSignedOut = [
  '(index)/(tabs)/(homeTab)/home',
  '(index)/(tabs)/(homeTab)/discover/[slug]',
  '(index)/(tabs)/(homeTab)/discover/for-you',
  '(index)/(tabs)/(homeTab)/discover/trending',
  '(index)/(tabs)/(exploreTab)/explore',
  '(index)/(tabs)/(orgTab)/create/intro',
];

type SessionKind = 'account' | 'scanner' | 'none';

export function isTabBarShown(session: SessionKind, segments: readonly string[]) {
  const route = segments.join('/');
  if (session === 'scanner') return false;
  return session === 'account' ? !hiddenForAccounts.includes(route) : shownWhenSignedOut.includes(route);
}
