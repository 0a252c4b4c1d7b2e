/*
 * Shows the bottom of the event page in one of two states: a purchase row with its button, or an
 * open sheet. Inside the sheet the cart id decides the content, with the ticket list while there
 * is none and the checkout steps once there is one. A press goes through pressButton to a claim, a
 * cancellation, the ticket list or a direct order, and useBuyTickets is given one callback that
 * opens the checkout and one that finishes at once. Leaving and completing a checkout both end the
 * cart, but take different ways out.
 */
import { ticketMayBePurchased } from '@/domain/tickets/ticketSales';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { WaitlistCountdownChip } from '@/features/event-look/WaitlistCountdownChip';
import { showCancelRSVPAlert, useCancelRSVP } from '@/features/order-data/useCancelRSVP';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useGetCheckoutSummary } from './cart';
import { forgetTyped } from './questions/typedAnswers';
import { EventPageCheckoutInfo, type EventPageCheckoutInfoProps } from './sheet/EventPageCheckoutInfo';
import { TicketSheet } from './sheet/TicketSheet';
import { useCartInRoute, useOnOtherEvent } from './sheet/useCartInRoute';
import { useFinishPurchase } from './sheet/useFinishPurchase';
import { EventPageCheckoutSteps } from './steps/EventPageCheckoutSteps';
import { type ButtonAction, PurchaseRow, WaitlistOfferAlert } from './tickets/PurchaseRow';
import type { PasswordControl, PasswordResult } from './tickets/TicketPasswordField';
import { TicketSelection } from './tickets/TicketSelection';
import { useBuyTickets } from './tickets/useBuyTickets';
import { useJoinWaitlistSheet } from './tickets/useJoinWaitlistSheet';

/** The height of the purchase row, which the page keeps free below its content. */
export const MIN_PURCHASE_ROW_HEIGHT = 75;

interface EventPageTicketsModalProps {
  /** Absent until the first answer. */
  eventTickets?: SaleList;
  eventName: string;
  eventType: { isRSVPEvent: boolean; eventHasCustomCheckoutFields: boolean };
  /** Where the event's own terms are, if it has any. */
  eventTosUrl?: string;
  currencySymbol: string;
  checkoutInfoProps: EventPageCheckoutInfoProps & { groupId: string };
  /**
   * Held by the parent and not enough to open the sheet, which also waits for eventTickets.
   */
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  /**
   * Handed to PurchaseRow alone, which is unmounted while the sheet is open.
   */
  onUpdateCanViewerPurchaseTickets: (canPurchase: boolean) => void;
  passwordControl: PasswordControl;
  passwordResult: PasswordResult;
  onPasswordSubmit: () => void;
  refetchTickets: () => void;
  isFetchingTickets: boolean;
  isFetchingEventData: boolean;
  mixpanelEventParams: { isRSVPEvent: boolean } & Record<string, unknown>;
  /** The viewer's offer for this event, with the time that is left. */
  waitlistEntry?: WaitlistEntry & {
    countdownDisplayTime: string;
    countdownDisplayMinutes: number;
    /**
     * The entry is still passed after its time is up, so that the alert can say so; this flag is
     * what stops the button from claiming it.
     */
    hasRunOut: boolean;
  };
}

/** The bottom of the event page: one button that always says the right thing, and the sheet where people buy. */
export function EventPageTicketsModal({
  eventTickets,
  eventName,
  eventType: { isRSVPEvent, eventHasCustomCheckoutFields },
  eventTosUrl,
  currencySymbol,
  checkoutInfoProps,
  isExpanded,
  setIsExpanded,
  onUpdateCanViewerPurchaseTickets,
  passwordControl,
  passwordResult,
  onPasswordSubmit,
  refetchTickets,
  isFetchingTickets,
  isFetchingEventData,
  mixpanelEventParams,
  waitlistEntry,
}: EventPageTicketsModalProps) {
  const { eventId } = useEventPageContext();
  const { url: eventUrl, isUsingShortLink } = usePublicEventPageSearchParams();
  const router = useSafeRouter();
  const { isAccountSession } = useSession();
  const { cartId, setCartId, leaveCart } = useCartInRoute();
  // An RSVP event with custom fields still goes through the checkout steps, because its questions
  // have to be answered there.
  const isDirectRSVP = isRSVPEvent && !eventHasCustomCheckoutFields;
  const isSheetOpen = isExpanded && !!eventTickets;
  const openOffer = waitlistEntry?.hasRunOut ? undefined : waitlistEntry;
  // A visitor has no cart, and a refusal would count as the end of a session.
  const cart = useGetCheckoutSummary(isAccountSession ? cartId : undefined, { keepsPrevious: false }).data;
  // Who has let an offer run out can still buy like everybody, on the same page.
  const isClaim = cart?.waitlistEntryId === undefined ? !!openOffer : cart.waitlistEntryId === waitlistEntry?.uniqueId;
  // A cart that names a waitlist entry settles the matter: if it is this entry, the claim goes on
  // even after the time has run out, and if it is another, there is no claim even while this offer
  // is open. Without a loaded cart, or with one that names no entry, only an offer that is still
  // open counts.
  const claimedOffer = isClaim ? waitlistEntry : undefined;

  // Leaves the cart id alone, so whoever ends a checkout must clear that as well.
  const collapse = () => setIsExpanded(false);
  // Both go together: with the cart id alone cleared, the sheet would stay expanded and show the
  // other event's ticket list.
  useOnOtherEvent(eventId, () => {
    setCartId(undefined);
    collapse();
  });

  const finishPurchase = useFinishPurchase({ isRSVPEvent, waitlistEntry: claimedOffer });
  const { buy, claim, isBuying } = useBuyTickets({
    needsCheckout: !isDirectRSVP,
    // Both calls are needed. The cart id swaps the list for the steps, and expanding opens the
    // sheet when the press came from the purchase row, as with a claim.
    openCheckout(newCartId) {
      setCartId(newCartId);
      setIsExpanded(true);
    },
    // The call inside reaches the finishPurchase constant above, not this method, since a method
    // in an object literal adds no name to its own scope.
    finishPurchase(orderedCartId) {
      collapse();
      finishPurchase(orderedCartId);
    },
    refetchTickets,
  });
  const { cancelRSVP, isLoading: isCancellingRSVP } = useCancelRSVP();
  const { openWaitlistOf, waitlistSheet } = useJoinWaitlistSheet(refetchTickets);
  // One object serves the row and the ticket list. Its isChecking follows every ticket fetch, also
  // the one that openTicketList starts without a password.
  const password = {
    control: passwordControl,
    result: passwordResult,
    isChecking: isFetchingTickets,
    onSubmit: onPasswordSubmit,
  };

  const openTicketList = () => {
    setIsExpanded(true);
    refetchTickets(); // what somebody else held may be free again
  };
  // Takes the first ticket that may be bought now, in group order, or else the very first one.
  // With groups [A, B] and [C] and only A not purchasable, B is ordered; if none is purchasable, A
  // is still passed to buy. An event without tickets does nothing.
  const buyFirstTicket = () => {
    const tickets = eventTickets?.ticketGroups.flatMap((group) => group.tickets) ?? [];
    const now = new Date();
    const ticket = tickets.find((ticket) => ticketMayBePurchased(ticket, now)) ?? tickets[0];
    if (ticket) buy([{ resourceId: ticket.id, quantity: 1, resourceType: 'ticket' }]);
  };
  // An open offer comes before any action, so this check has to stay first. Without an offer, a
  // press with no action does nothing.
  const pressButton = (action?: ButtonAction) => {
    if (openOffer) claim(openOffer);
    else if (action === 'cancel-rsvp') showCancelRSVPAlert({ onConfirm: () => cancelRSVP({ eventId }) });
    else if (action === 'get-tickets' || action === 'join-waitlist') openTicketList();
    else if (action === 'rsvp' || action === 'request-to-attend') buyFirstTicket();
  };

  // An ordinary event falls back to the ticket list, as the sheet stays expanded without a cart.
  // An RSVP closes it, since its button orders without showing the list, and a claim also leaves
  // the page. The claimedOffer read here belongs to the current render, so clearing the cart id
  // first does not change it.
  const leaveCheckout = () => {
    setCartId(undefined);
    refetchTickets(); // others may have taken what a cart that ran out has held
    if (isRSVPEvent) collapse();
    if (claimedOffer) router.back();
  };
  // The last step is handed to leaveCart as a callback, and it keeps this render's cartId even
  // when the route no longer has it.
  const completePurchase = (how?: { isPaid: boolean }) => {
    collapse();
    forgetTyped(cartId);
    leaveCart(() => finishPurchase(cartId, how));
  };

  const header = (
    <>
      <EventPageCheckoutInfo {...checkoutInfoProps} />
      {claimedOffer && (
        <WaitlistCountdownChip
          countdownDisplayString={claimedOffer.countdownDisplayTime}
          className="mb-6 self-center bg-white/70"
          textClassName="text-black"
        />
      )}
    </>
  );

  // With an open offer the button works before the tickets arrive, because a claim doesn't need
  // them. The keys make a new cart or another event start with fresh state instead of inheriting
  // the last one's steps or selection.
  return (
    <>
      {!isSheetOpen && (
        <PurchaseRow
          eventTickets={eventTickets}
          onUpdateCanViewerPurchaseTickets={onUpdateCanViewerPurchaseTickets}
          onPressButton={pressButton}
          buttonIsLoading={isBuying || isCancellingRSVP || isFetchingEventData || (!eventTickets && !openOffer)}
          isOfferOpen={!!openOffer}
          waitlistOfferAlert={
            waitlistEntry && (
              <WaitlistOfferAlert minutes={waitlistEntry.countdownDisplayMinutes} hasRunOut={waitlistEntry.hasRunOut} />
            )
          }
          isRSVPEventForWaitlistOffer={isDirectRSVP}
          password={password}
        />
      )}
      <TicketSheet
        isOpen={isSheetOpen}
        canPullDown={!cartId}
        // A checkout stays open, also when another screen covers the page for a while: people go on where they were.
        onClose={() => !cartId && collapse()}
        groupId={checkoutInfoProps.groupId}
        groupName={checkoutInfoProps.orgName}
      >
        {cartId ? (
          <EventPageCheckoutSteps
            key={cartId}
            cartId={cartId}
            event={{ eventUrl, isUsingShortLink, eventName, eventTosUrl }}
            isRSVPEvent={isRSVPEvent}
            waitlistEntryId={claimedOffer?.uniqueId}
            onClose={leaveCheckout}
            onPurchaseComplete={completePurchase}
          >
            {header}
          </EventPageCheckoutSteps>
        ) : (
          eventTickets && (
            <TicketSelection
              key={eventId}
              eventTickets={eventTickets}
              currencySymbol={currencySymbol}
              password={password}
              onWaitlistButtonPressed={openWaitlistOf}
              header={header}
              mixpanelEventParams={mixpanelEventParams}
              isLoading={isBuying || isFetchingEventData}
              onSubmit={buy}
              onClose={collapse}
            />
          )
        )}
      </TicketSheet>
      {waitlistSheet}
    </>
  );
}
