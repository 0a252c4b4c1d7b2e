import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { transformToCreateCartItems, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { CartItemInput } from '../cart';
import { useCreateFreeOrder } from '../payment/useCreateFreeOrder';

const NOT_SET_UP = 'Group has not been setup properly to sell tickets';

interface Options {
  /** An RSVP without questions needs no checkout: one press does it all. */
  needsCheckout: boolean;
  openCheckout: (cartId: string) => void;
  finishPurchase: (cartId: string) => void;
  /** Called when the server refuses tickets that the screen still offers. */
  refetchTickets: () => void;
}

/** Puts tickets into a cart, and orders them at once where nothing is left to ask. */
export function useBuyTickets({ needsCheckout, openCheckout, finishPurchase, refetchTickets }: Options) {
  const { eventId } = useEventPageContext();
  const { a: affiliatePublicId, t: trackingLink } = usePublicEventPageSearchParams();
  const { showToast, showFailure } = useToast();
  const { isRunning, run } = useOneAtATime();
  const { trackCartCreation } = useTrackRudderStackEvent();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();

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
  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder({
    isRSVPEvent: true,
    onOrdered: finishPurchase,
    onMoreNeeded: openCheckout,
  });

  const checkOut = async (wish: RouterInputs['checkout']['createCart']) => {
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

/** Sets tickets aside for the signed-in person. The same wish finds the same cart again. */
const useCreateCart = (options: Parameters<typeof trpc.checkout.createCart.mutationOptions>[0]) =>
  useWrite(trpc.checkout.createCart.mutationOptions(options), { changes: 'nothing' });
