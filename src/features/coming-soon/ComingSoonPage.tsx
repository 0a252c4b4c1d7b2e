import { usePathname } from 'expo-router';
import { queryClient } from '@/services/api/trpc';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Column } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';

/** Stands in for every screen that is still to come. */
export function ComingSoonPage() {
  const { auth } = useSession();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });
  return (
    <VEXOSafeArea style={{ flex: 1 }}>
      <Column grow gap={6} justify="center" className="px-6">
        <Text variant="h1" aria-label="Soon" className="text-center font-display-medium text-7xl">
          (soon)
        </Text>
        <Text className="text-center text-muted-foreground">
          We're still setting up this room. It opens with one of the next updates.
        </Text>
        <Column gap={2} className="w-full max-w-80 self-center">
          <WayOut />
          {auth && (
            <Button variant="ghost" size="lg" onPress={logoutOftheApp}>
              Log out
            </Button>
          )}
        </Column>
      </Column>
    </VEXOSafeArea>
  );
}

function WayOut() {
  const router = useSafeRouter();
  const pathname = usePathname();
  const { mainRoute } = useMainRoute();
  const { isTicketScannerSession } = useSession();

  const canGoBack = router.canGoBack();
  // Door staff have no home but the page of their event.
  if (pathname === mainRoute || (isTicketScannerSession && !canGoBack)) return null;
  return (
    <Button size="lg" shape="pill" onPress={() => (canGoBack ? router.back() : router.replace(mainRoute))}>
      {canGoBack ? 'Go back' : 'Go home'}
    </Button>
  );
}
