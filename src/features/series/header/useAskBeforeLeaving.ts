import { useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { askBeforeLeaving } from '@/shell/navigation/askBeforeLeaving';
import { useGuardedPage } from '@/shell/navigation/useGuardedPage';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';

/** Asks whoever goes back while changes would be lost. */
export function useAskBeforeLeaving(isDue: boolean) {
  const navigation = useNavigation();
  usePreventRemove(isDue, ({ data }) => askBeforeLeaving(() => navigation.dispatch(data.action)));

  // A browser's Back button takes the page away without asking the navigator.
  const { safeGoBack } = useSafeGoBack();
  useGuardedPage(isDue, safeGoBack);
}
