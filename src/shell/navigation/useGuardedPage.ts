import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { guardPage } from '@/platform/input/guardPage';

/**
 * While something is unfinished on this page, a browser's Back button calls `onBack` in place of leaving, and a link or a
 * push message asks first. Tells whether that is so.
 */
export function useGuardedPage(isUnfinished: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  const isGuarding = useIsFocused() && isUnfinished;
  useEffect(() => (isGuarding ? guardPage(() => goBack()) : undefined), [isGuarding]);
  return isGuarding;
}
