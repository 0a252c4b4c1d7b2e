import { useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import {
  useInvalidateQueriesForWaitlist,
  useOptimisticMarkWaitlistEntryClaimed,
  useOptimisticRemoveWaitlistEntry,
} from '@/features/waitlist/waitlistEntries';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useShownReceipt } from '@/services/navigation/useShownReceipt';
import { useNavigateToReceipt } from '@/shell/navigation/go/orders';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useToast } from '@/ui/foundation/overlays/Toast';

interface Purchase {
  isRSVPEvent: boolean;
  waitlistEntry?: WaitlistEntry;
}

/** Brings up to date what the purchase has changed, and shows the receipt to who is still there or has paid. */
export function useFinishPurchase({ isRSVPEvent, waitlistEntry }: Purchase) {
  const navigation = useNavigation();
  const { showToast } = useToast();
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  const { optimisticRemoveWaitlistEntry } = useOptimisticRemoveWaitlistEntry();
  const { optimisticMarkWaitlistEntryClaimed } = useOptimisticMarkWaitlistEntryClaimed();
  const openReceipt = useOpenReceipt();
  const shownReceipt = useShownReceipt();

  return (cartId: string, { isPaid = false } = {}) => {
    invalidateQueriesForWaitlist();
    if (waitlistEntry) {
      optimisticRemoveWaitlistEntry(waitlistEntry.uniqueId);
      optimisticMarkWaitlistEntryClaimed({ waitlistEntryId: waitlistEntry.uniqueId });
    }
    void happened('ordersChanged');
    // The page of an offer has nothing left to show once it is taken up, so the receipt takes its place.
    if (isPaid || navigation.isFocused()) openReceipt(cartId, { replace: !!waitlistEntry });
    else if (shownReceipt() !== cartId)
      showToast({ type: 'success', title: `Your ${isRSVPEvent ? 'RSVP' : 'order'} has been sent` });
  };
}

/** Opens the receipt of a cart once: people who come back from their bank may have it open already. */
function useOpenReceipt() {
  const { url: eventUrl, isUsingShortLink } = usePublicEventPageSearchParams();
  const { navigateToReceipt } = useNavigateToReceipt();
  const shownReceipt = useShownReceipt();
  const client = useQueryClient();

  return (cartId: string, { replace }: { replace: boolean }) => {
    // An open receipt may hold "not paid" for this cart, from before the payment. That answer is dropped.
    void client.resetQueries({
      queryKey: trpc.checkout.getOrderByCartId.queryKey({ cartId }),
      predicate: ({ state }) => typeof state.data !== 'object',
    });
    if (shownReceipt() !== cartId) navigateToReceipt({ cartId, eventUrl, isUsingShortLink, replace });
  };
}
