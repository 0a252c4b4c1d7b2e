import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useReceiptPageSearchParams } from '@/shell/navigation/params/orders';
import { ReceiptScreen } from './order/ReceiptScreen';

/** Where every purchase ends. Its address carries the cart. */
export function ReceiptPage() {
  const { receiptId, eventUrl, isUsingShortLink } = useReceiptPageSearchParams();
  const { isAccountSession, isLoading } = useSession();
  const { mainRoute } = useMainRoute();
  const router = useSafeRouter();

  if (isLoading) return null;
  if (!isAccountSession) {
    return (
      <AuthTakeover.UnauthedPage cancelButton={{ title: 'Browse events', onPress: () => router.replace(mainRoute) }} />
    );
  }
  return (
    <ReceiptScreen key={receiptId} receiptId={receiptId} eventUrl={eventUrl} isUsingShortLink={isUsingShortLink} />
  );
}
