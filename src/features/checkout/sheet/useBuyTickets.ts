import { useNavigation } from 'expo-router';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { transformToCreateCartItems, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useInvalidateQueriesForWaitlist } from '@/features/waitlist/useInvalidateQueriesForWaitlist';
import { useOptimisticMarkWaitlistEntryClaimed } from '@/features/waitlist/useOptimisticMarkWaitlistEntryClaimed';
import { useOptimisticRemoveWaitlistEntry } from '@/features/waitlist/useOptimisticRemoveWaitlistEntry';
import { happened } from '@/services/api/happened';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { CartItemInput, CartWish } from '../cart/records';
import { useCreateCart } from '../cart/useCreateCart';
import { useCreateFreeOrder } from '../cart/useCreateFreeOrder';
import { useOpenReceipt } from './useOpenReceipt';

const NOT_SET_UP = 'Group has not been setup properly to sell tickets';

interface Options {
  isRSVPEvent: boolean;
  /** An RSVP without questions needs no checkout: one press does it all. */
  needsCheckout: boolean;
  /** The offer that is being claimed. */
  waitlistEntry?: WaitlistEntry;
  openCheckout: (cartId: string) => void;
  /** Called when the server refuses tickets that the screen still offers. */
  refetchTickets: () => void;
}

/** Puts tickets into a cart, and orders them at once where nothing is left to ask. */
export function useBuyTickets({ isRSVPEvent, needsCheckout, waitlistEntry, openCheckout, refetchTickets }: Options) {
  const navigation = useNavigation();
  const { eventId } = useEventPageContext();
  const { a: affiliatePublicId, t: trackingLink } = usePublicEventPageSearchParams();
  const { showToast, showFailure } = useToast();
  const { isRunning, run } = useOneAtATime();
  const { trackCartCreation, trackOrderCreated } = useTrackRudderStackEvent();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();
  const finishPurchase = useFinishPurchase(waitlistEntry);

  const { mutateAsync: createCart } = useCreateCart({
    onError(error) {
      refetchTickets();
      if (error.message !== NOT_SET_UP) return showFailure(error, 'Error creating cart');
      showToast({
        type: 'warning',
        title: "This event wasn't setup completely.",
        subtitle: "We've notified the event's organizer. Please try again later.",
      });
    },
  });
  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder(({ cartId }) => {
    haptic('success');
    void trackOrderCreated(0, { params: { eventId, isRSVPEvent } });
    const isHere = navigation.isFocused();
    finishPurchase(cartId, isHere);
    if (!isHere) showToast({ type: 'success', title: 'Your RSVP has been sent' });
  });

  const checkOut = async (wish: CartWish) => {
    const cart = await createCart(wish).catch(() => null); // a toast has told of the failure
    if (!cart) return;
    if (needsCheckout) {
      void trackCartCreation(eventId);
      return openCheckout(cart.cartId);
    }
    const order = await createFreeOrder(cart);
    if (order) void trackAppsflyerPurchase({ ticketId: wish.items[0].resourceId, type: 'rsvp' });
  };

  return {
    buy: (items: CartItemInput[]) => void run(() => checkOut({ items, eventId, affiliatePublicId, trackingLink })),
    claim: (offer: WaitlistEntry) =>
      void run(() =>
        checkOut({ items: [transformToCreateCartItems(offer)], eventId, waitlistEntryId: offer.uniqueId }),
      ),
    isBuying: isRunning || isOrdering,
  };
}

/** Brings up to date what the purchase has changed, and shows the receipt to who is still there. */
export function useFinishPurchase(waitlistEntry?: WaitlistEntry) {
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  const { optimisticRemoveWaitlistEntry } = useOptimisticRemoveWaitlistEntry();
  const { optimisticMarkWaitlistEntryClaimed } = useOptimisticMarkWaitlistEntryClaimed();
  const openReceipt = useOpenReceipt();

  return (cartId: string, isHere = true) => {
    invalidateQueriesForWaitlist();
    if (waitlistEntry) {
      optimisticRemoveWaitlistEntry(waitlistEntry.uniqueId);
      optimisticMarkWaitlistEntryClaimed({ waitlistEntryId: waitlistEntry.uniqueId });
    }
    void happened('ordersChanged');
    // The page of an offer has nothing left to show once it is taken up, so the receipt takes its place.
    if (isHere) openReceipt(cartId, { replace: !!waitlistEntry });
  };
}
