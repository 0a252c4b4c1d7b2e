import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { explainFailure, getErrorCode } from '@/services/api/errors';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { useGetCheckoutSummary } from '../cart';
import { type EventOnSale, PurchaseStep } from './PurchaseStep';
import { QuestionsStep } from './QuestionsStep';
import { useDeclineOffer } from './useDeclineOffer';

interface Props {
  cartId: string;
  event: EventOnSale;
  isRSVPEvent: boolean;
  /** The offer that is being claimed. */
  waitlistEntryId?: string;
  /** Drawn above each step. */
  children: ReactNode;
  onClose: () => void;
  onPurchaseComplete: (how?: { isPaid: boolean }) => void;
}

/** From a cart to an order: first the organizer's questions, if there are any, then the price. */
export function EventPageCheckoutSteps({
  cartId,
  event,
  isRSVPEvent,
  waitlistEntryId,
  children: header,
  onClose: leaveCheckout,
  onPurchaseComplete,
}: Props) {
  const [checkoutStep, setCheckoutStep] = useState<'custom-checkout' | 'purchase-tickets'>('custom-checkout');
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

  // The cart may have been paid in an earlier visit, or in one whose last answer got lost.
  const isCheckedOut = !!summary?.isCheckedOut;
  const finish = useEffectEvent(() => onPurchaseComplete());
  useEffect(() => {
    if (isCheckedOut) finish();
  }, [isCheckedOut]);

  // A summary stays on screen without a network, but not without its cart: others may have the tickets by now.
  if (error && (!summary || getErrorCode(error) === 'NOT_FOUND')) {
    return <CartNotFound message={explainFailure(error)} onClose={onClose} />;
  }

  const questions = summary?.checkoutFieldsAndResponses;
  const step = { cartId, header, isDeclining, onPurchaseComplete };
  return questions && checkoutStep === 'custom-checkout' ? (
    <QuestionsStep
      {...step}
      summary={summary}
      questions={questions}
      isRSVPEvent={isRSVPEvent}
      waitlistOffer={!!waitlistEntryId}
      onClose={leave}
      onAnswered={() => setCheckoutStep('purchase-tickets')}
    />
  ) : (
    <PurchaseStep
      {...step}
      summary={summary}
      isFetchingSummary={isFetching}
      event={event}
      waitlistOffer={!!waitlistEntryId && !questions}
      onClose={questions ? () => setCheckoutStep('custom-checkout') : leave}
    />
  );
}

/** A cart that has run out, or somebody else's. */
function CartNotFound({ message, onClose }: { message: string; onClose: () => void }) {
  const { textPrimary, textTertiary } = useEventPageContext().palette;
  return (
    <View className="flex-1 justify-center gap-8 px-6">
      <View className="gap-3" role="alert">
        <Paragraph variants={['large', 'center']} style={{ color: textPrimary }}>
          Couldn't get that cart
        </Paragraph>
        <Paragraph variants={['small', 'center']} style={{ color: textTertiary }}>
          {message}
        </Paragraph>
      </View>
      <EventPageButton usePrimaryColor onPress={onClose}>
        Back
      </EventPageButton>
    </View>
  );
}
