import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function UnauthedOrders() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  return (
    <AuthTakeover.UnauthedPage cancelButton={{ title: 'Browse events', onPress: () => router.replace(mainRoute) }} />
  );
}
