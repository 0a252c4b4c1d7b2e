import { useIsFocused, useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent } from 'react';
import { askBeforeLeaving } from '@/features/event-visuals/askBeforeLeaving';
import { guardPage } from '@/platform/input/guardPage';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';

/** Asks whoever goes back while changes would be lost. */
export function useAskBeforeLeaving(isDue: boolean) {
  const navigation = useNavigation();
  usePreventRemove(isDue, ({ data }) => askBeforeLeaving(() => navigation.dispatch(data.action)));

  // A browser's Back button takes the page away without asking the navigator.
  const { safeGoBack } = useSafeGoBack();
  const goBack = useEffectEvent(safeGoBack);
  const isGuarding = useIsFocused() && isDue;
  useEffect(() => (isGuarding ? guardPage(() => goBack()) : undefined), [isGuarding]);
}
