import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

/** Leaves the screen: back where there is something to go back to, else to the main route. */
export function useSafeGoBack() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  return { safeGoBack: () => (router.canGoBack() ? router.back() : router.replace(mainRoute)) };
}
