import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToAlertPreferences() {
  const { push } = useSafeRouter();
  return (groupId: string) => push(`/account/accountSettings/alertPreferences/${groupId}`);
}
