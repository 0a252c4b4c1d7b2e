import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

/**
 * Returns to the finance page once the screen has done its work: one step, however many reasons come together, and
 * none for who has left meanwhile. A screen that was opened by its link makes room for that page.
 */
export function useBackToFinance(groupId: string, isDone: boolean) {
  const router = useSafeRouter();
  const leave = useEffectEvent(() => router.dismissTo({ pathname: '/groups/[groupId]/finance', params: { groupId } }));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isDone && isFocused) leave();
  }, [isDone, isFocused]);
}
