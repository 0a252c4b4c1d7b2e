import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToTapToPaySettings({
  groupId,
  openSetupSheet,
}: {
  groupId: string;
  openSetupSheet?: boolean;
}) {
  const { push } = useSafeRouter();
  return () =>
    push({
      pathname: '/groups/[groupId]/tap-to-pay',
      params: { groupId, ...(openSetupSheet && { openSetupSheet: 'true' }) },
    });
}
