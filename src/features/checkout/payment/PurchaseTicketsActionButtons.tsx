import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { CheckoutSummary } from '../cart/records';
import { FooterLink } from '../steps/FooterLink';
import { type ConsentForm, EventTosCheckbox } from './EventTosCheckbox';
import { purchaseLabel } from './purchaseLabel';
import { TosDisclaimer } from './TosDisclaimer';
import { usePurchase } from './usePurchase';

interface Props {
  cartId: string;
  summary?: CheckoutSummary;
  /** The server may be about to name another price. */
  isPricing: boolean;
  /** True when there was a code that the price doesn't know yet. */
  sendUnsentCode: () => boolean;
  eventUrl: string;
  isUsingShortLink: boolean;
  eventName: string;
  eventHasTos: boolean;
  /** Leaving declines the offer that is being claimed. */
  waitlistOffer: boolean;
  isLoading: boolean;
  onClose: () => void;
  onPurchaseComplete: () => void;
}

/** The last step: consent, and the button that buys. */
export function PurchaseTicketsActionButtons({
  summary,
  isPricing,
  sendUnsentCode,
  eventName,
  eventHasTos,
  waitlistOffer,
  isLoading,
  onClose,
  ...cart
}: Props) {
  const { palette } = useEventPageContext();
  const { control } = useForm<ConsentForm>({ defaultValues: { agreeEventTerms: false } });
  const hasAgreed = useWatch({ control, name: 'agreeEventTerms' });
  const { purchase, isPurchasing } = usePurchase({ summary, ...cart });
  const isBusy = isPurchasing || isPricing || isLoading;
  const { trackEvent } = useMixpanel();

  const handleCheckout = () => {
    // Who forgets to send a code sees its price before paying.
    if (sendUnsentCode()) return;
    void trackEvent({ eventName: 'Mobile-  Purchase Tickets Clicked-  Event Page Checkout' });
    purchase();
  };

  return (
    <>
      {/* Before the summary nobody knows whether the organizer's questions come first. */}
      {summary && (
        // Content scrolls below it, and what people agree to has to be legible.
        <View className="gap-3 rounded-lg p-2" style={{ backgroundColor: palette.backgroundLight }}>
          {eventHasTos && <EventTosCheckbox control={control} eventName={eventName} {...cart} />}
          <TosDisclaimer className={eventHasTos ? undefined : 'text-center'} />
        </View>
      )}
      <EventPageButton
        usePrimaryColor
        loading={isBusy}
        disabled={isBusy || !summary || (eventHasTos && !hasAgreed)}
        onPress={handleCheckout}
      >
        {summary && purchaseLabel(summary.cartInfo)}
      </EventPageButton>
      <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isPurchasing} onPress={onClose} />
    </>
  );
}
