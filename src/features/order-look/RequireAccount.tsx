import type { PropsWithChildren } from 'react';
import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';

/** Asks for a sign-in in place of a person's own tickets. Who signs in stays at the same address. */
export function RequireAccount({ children }: PropsWithChildren) {
  const { isAccountSession, isLoading } = useSession();
  if (isLoading) return null;
  return isAccountSession ? children : <UnauthedOrders />;
}

function UnauthedOrders() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  return (
    <AuthTakeover.UnauthedPage cancelButton={{ title: 'Browse events', onPress: () => router.replace(mainRoute) }} />
  );
}
