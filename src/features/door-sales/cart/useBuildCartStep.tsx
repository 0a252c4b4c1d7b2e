import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { FeatureFlag } from '@/domain/featureFlags';
import { GROUP_CANNOT_SELL_MESSAGE } from '@/domain/money/doorSales';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useNow } from '@/platform/device/useNow';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { TapToPayCoverChargeButton } from '../cover-charges/TapToPayCoverChargeCreator';
import { useCoverCharges } from '../cover-charges/useCoverCharges';
import { ScrollViewComponent, TapToPayCheckoutButtons } from '../flow/stepLayout';
import { TapToPayCartTotalHeader } from '../flow/TapToPayCartTotalHeader';
import {
  getCartItems,
  getDoorTicketGroups,
  getLimitMessage,
  getTicketPrices,
  getTotalPriceAndQuantity,
  type Quantities,
} from './doorCart';
import { TapToPayCheckoutTicketGrouping } from './TapToPayCheckoutTicketGrouping';
import { useCreateTapToPayCart } from './useCreateTapToPayCart';

interface Options {
  eventId: string;
  eventEndTime: string;
  currencySymbol: string;
  showFeesInPrice: boolean;
  eventTickets: SaleList;
  palette: EventPagePalette;
  buttonContainerHeight: number;
  onBuildCartAborted: () => void;
}

/** The first step of a sale: what the buyer wants. It ends by making a cart. */
export function useBuildCartStep({
  eventId,
  eventEndTime,
  currencySymbol,
  showFeesInPrice,
  eventTickets,
  palette,
  buttonContainerHeight,
  onBuildCartAborted,
}: Options) {
  const { showToast, showFailure } = useToast();
  const { value: isLimitRaised } = useFeatureGate({ featureFlagKey: FeatureFlag.IPP_5000_CHARGE_LIMIT });
  const { coverCharges, createNewCoverCharge, deleteCoverCharge } = useCoverCharges({ eventId, eventEndTime });
  const [cartId, setCartId] = useState<string>();
  const { run, isRunning } = useOneAtATime();
  const isBusy = isRunning || !!cartId;
  // A count that changes while the cart is being made would not be sold.
  const { control, reset } = useForm<Quantities>({ disabled: isBusy });
  const quantities = useWatch({ control });
  const [error, setError] = useState<string>();

  const ticketGroups = getDoorTicketGroups(eventTickets, useNow());
  const ticketPrices = getTicketPrices(ticketGroups, showFeesInPrice);
  const choice = [quantities, ticketPrices, coverCharges] as const;
  const { price } = getTotalPriceAndQuantity(...choice);

  const creation = useCreateTapToPayCart({
    onSuccess: (cart) => setCartId(cart.cartId),
    onError(failure) {
      if (failure.message === GROUP_CANNOT_SELL_MESSAGE) {
        const subtitle = "We've notified the event's organizer. Please try again later.";
        return showToast({ type: 'warning', title: "This event wasn't setup completely.", subtitle });
      }
      showFailure(failure, 'Error creating cart');
    },
  });

  const checkOut = () =>
    run(async () => {
      const limitMessage = getLimitMessage(price, currencySymbol, isLimitRaised);
      setError(limitMessage);
      if (limitMessage) return;
      await creation.mutateAsync({ eventId, items: getCartItems(...choice) }).catch(() => {}); // a toast has told of the failure
    });

  function resetCart() {
    setCartId(undefined);
    reset({});
  }

  return {
    cartId,
    resetCart,
    StepHeader: (
      <TapToPayCartTotalHeader totalPrice={price} currencySymbol={currencySymbol} palette={palette} error={error} />
    ),
    StepBody: (
      <ScrollViewComponent buttonContainerHeight={buttonContainerHeight}>
        {!ticketGroups.length && !coverCharges.size && (
          <Paragraph variants={['small', 'center', 'grey']}>
            No tickets are for sale at the door right now: free, hidden and sold-out ones are not sold here. You can
            still charge a custom amount.
          </Paragraph>
        )}
        <TapToPayCheckoutTicketGrouping
          ticketGroups={ticketGroups}
          coverCharges={coverCharges}
          deleteCoverCharge={deleteCoverCharge}
          ticketsControl={control}
          currencySymbol={currencySymbol}
          showFeesInPrice={showFeesInPrice}
        />
        {/* A ticket that comes or goes moves the others under the finger. */}
        <DoubleTapGuard key={ticketPrices.size} />
      </ScrollViewComponent>
    ),
    StepButtons: (
      <>
        <TapToPayCoverChargeButton currencySymbol={currencySymbol} onCreateCoverCharge={createNewCoverCharge} />
        <TapToPayCheckoutButtons
          backButtonText="Close"
          backButtonDisabled={isBusy}
          onBackButtonPressed={() => {
            resetCart();
            onBuildCartAborted();
          }}
          confirmButtonText={isBusy ? 'Loading...' : 'Checkout'}
          confirmButtonLoading={isBusy}
          confirmButtonDisabled={isBusy || price <= 0}
          onConfirmButtonPressed={checkOut}
        />
      </>
    ),
  };
}
