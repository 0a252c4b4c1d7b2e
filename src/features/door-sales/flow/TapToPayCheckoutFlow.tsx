import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useGetCheckoutSummary } from '@/features/checkout/cart';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useGuardedPage } from '@/shell/navigation/useGuardedPage';
import { ProgressBar } from '@/ui/controls/progress/ProgressBar';
import { useBackButton } from '@/ui/foundation/overlays/useBackButton';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useBuildCartStep } from '../cart/useBuildCartStep';
import { useCollectPaymentStep } from '../payment/useCollectPaymentStep';
import type { ReaderStatus } from '../reader/useConnectedReader';
import { useReceiptStep } from '../receipt/useReceiptStep';
import { TapToPayCheckoutButtonsWrapper } from './stepLayout';
import { type PaymentType, STEP_PROGRESS, type TapToPayCheckoutStep, type TapToPayCheckoutStepView } from './steps';
import { useIsShortScreen } from './TapToPayCartTotalHeader';

interface Props {
  eventId: string;
  eventEndTime: string;
  groupDisplayName: string;
  palette: EventPagePalette;
  currencySymbol: string;
  showFeesInPrice: boolean;
  eventTickets: SaleList;
  refetchEventTickets: () => void;
  onCheckoutAborted: () => void;
  readerState: ReaderStatus;
  readerProblem?: string;
  tryReaderReconnect: () => void;
}

/** One sale after the other: the cart, the payment, the receipt. */
export function TapToPayCheckoutFlow({ refetchEventTickets, onCheckoutAborted, ...sale }: Props) {
  const { eventId, palette, currencySymbol } = sale;
  const headerMargin = useIsShortScreen() ? Spacing['4XL'] : Spacing['9XL'];
  const [paymentType, setPaymentType] = useState<PaymentType>('tap_to_pay');
  const [buttonContainerHeight, setButtonContainerHeight] = useState(0);
  const [paidCartId, setPaidCartId] = useState<string>();

  const cart = useBuildCartStep({ ...sale, buttonContainerHeight, onBuildCartAborted: onCheckoutAborted });
  const { cartId } = cart;

  function returnToStart() {
    setPaymentType('tap_to_pay');
    refetchEventTickets();
    cart.resetCart();
  }

  const payment = useCollectPaymentStep({
    ...sale,
    cartId,
    buttonContainerHeight,
    paymentType,
    setPaymentType,
    onBack: returnToStart,
    onPaymentCollectedAndConfirmed: () => setPaidCartId(cartId),
  });
  const receipt = useReceiptStep({
    cartId,
    eventId,
    currencySymbol,
    orderTotal: useGetCheckoutSummary(cartId).data?.cartInfo.total ?? 0,
    receiptInfo: payment.receiptInfo,
    onSkip: returnToStart,
    onReceiptSentSuccess: returnToStart,
  });

  const step: TapToPayCheckoutStep = !cartId
    ? 'build_cart'
    : cartId === paidCartId
      ? 'send_receipt'
      : 'collect_payment';
  const views: Record<TapToPayCheckoutStep, TapToPayCheckoutStepView> = {
    build_cart: cart,
    collect_payment: payment,
    send_receipt: receipt,
  };
  const { StepHeader, StepBody, StepButtons, goBack } = views[step];
  useBackButton(() => goBack?.(), step !== 'build_cart');
  // The guest may be charged while the seller looks at something else.
  useGuardedPage(step === 'collect_payment', () => goBack?.());

  useAppHasEnteredFromBackground({ onEntered: () => step === 'build_cart' && refetchEventTickets() });

  return (
    <EventPageContextProvider palette={palette} eventId={eventId}>
      <ProgressBar progress={STEP_PROGRESS[step]} emptyBackgroundColor={palette.contrastingGrey} />
      <Fragment key={step}>
        <View style={{ marginTop: headerMargin }}>{StepHeader}</View>
        {StepBody}
        {StepButtons && (
          <TapToPayCheckoutButtonsWrapper onHeightDetermined={setButtonContainerHeight}>
            {StepButtons}
          </TapToPayCheckoutButtonsWrapper>
        )}
      </Fragment>
    </EventPageContextProvider>
  );
}
