import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { explainFailure, getErrorCode } from '@/services/api/errors';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { type CheckoutQuestion, withoutAnswers } from '../cart/records';
import { useCreateFreeOrder } from '../cart/useCreateFreeOrder';
import { useUpdateCart } from '../cart/useUpdateCart';
import { useGetCheckoutSummary } from '../useGetCheckoutSummary';
import { CartNotFound } from './CartNotFound';
import { PurchaseStep } from './PurchaseStep';
import { QuestionsStep } from './QuestionsStep';
import { useDeclineOffer } from './useDeclineOffer';

type CheckoutStep = 'custom-checkout' | 'purchase-tickets';

interface Props {
  cartId: string;
  eventUrl: string;
  isUsingShortLink: boolean;
  isRSVPEvent: boolean;
  eventName: string;
  eventHasTos: boolean;
  /** The offer that is being claimed. */
  waitlistEntryId?: string;
  /** Drawn above each step. */
  children: ReactNode;
  onClose: () => void;
  onPurchaseComplete: () => void;
}

/** From a cart to an order: first the organizer's questions, if there are any, then the price. */
export function EventPageCheckoutSteps({
  cartId,
  isRSVPEvent,
  waitlistEntryId,
  children: header,
  onClose: leaveCheckout,
  onPurchaseComplete,
  ...event
}: Props) {
  const { eventId } = useEventPageContext();
  const { showFailure } = useToast();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();
  const { trackOrderCreated } = useTrackRudderStackEvent();
  const [checkoutStep, setCheckoutStep] = useState<CheckoutStep>('custom-checkout');
  const { data: summary, error, isFetching } = useGetCheckoutSummary(cartId);
  // Leaving an offer goes back a screen: a second press would go back two.
  const hasLeft = useRef(false);
  const isOpen = useIsMounted();
  const onClose = () => {
    if (!hasLeft.current && isOpen()) leaveCheckout();
    hasLeft.current = true;
  };
  const { askToDecline, isDeclining } = useDeclineOffer(waitlistEntryId, onClose);
  const leave = waitlistEntryId ? askToDecline : onClose;

  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder(() => {
    haptic('success');
    void trackAppsflyerPurchase(summary && { ...withoutAnswers(summary), type: 'rsvp' });
    void trackOrderCreated(0, { params: { eventId, isRSVPEvent } });
    onPurchaseComplete();
  });
  const { mutateAsync: updateCart } = useUpdateCart({
    onError: (error) => showFailure(error, 'Checkout Error'),
  });

  const saveAnswers = async (checkoutResponses: CheckoutQuestion[]) => {
    const saved = await updateCart({ cartId, checkoutResponses }).catch(() => null);
    if (!saved) return;
    if (isRSVPEvent) await createFreeOrder({ cartId });
    else setCheckoutStep('purchase-tickets');
  };

  // The cart may have been paid in an earlier visit, or in one whose last answer got lost.
  const isCheckedOut = !!summary?.isCheckedOut;
  const finish = useEffectEvent(onPurchaseComplete);
  useEffect(() => {
    if (isCheckedOut) finish();
  }, [isCheckedOut]);

  // A summary stays on screen without a network, but not without its cart: others may have the tickets by now.
  if (error && (!summary || getErrorCode(error) === 'NOT_FOUND')) {
    return <CartNotFound message={explainFailure(error)} onClose={onClose} />;
  }

  const questions = summary?.checkoutFieldsAndResponses;
  if (questions && checkoutStep === 'custom-checkout') {
    return (
      <QuestionsStep
        cartId={cartId}
        questions={questions}
        header={header}
        waitlistOffer={!!waitlistEntryId}
        isLoading={isOrdering || isDeclining}
        onClose={leave}
        onSubmit={saveAnswers}
      />
    );
  }
  return (
    <PurchaseStep
      cartId={cartId}
      summary={summary}
      isFetchingSummary={isFetching}
      header={header}
      waitlistOffer={!!waitlistEntryId && !questions}
      isDeclining={isDeclining}
      onClose={questions ? () => setCheckoutStep('custom-checkout') : leave}
      onPurchaseComplete={onPurchaseComplete}
      {...event}
    />
  );
}
