import { useForm, useWatch } from 'react-hook-form';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useHandleKeyboardEvents } from '@/ui/foundation/overlays/useHandleKeyboardEvents';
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
  eventName,
  eventHasTos,
  waitlistOffer,
  isLoading,
  onClose,
  ...cart
}: Props) {
  useHandleKeyboardEvents();
  const { control } = useForm<ConsentForm>({ defaultValues: { agreeEventTerms: false } });
  const hasAgreed = useWatch({ control, name: 'agreeEventTerms' });
  const { purchase, isPurchasing } = usePurchase({ summary, ...cart });
  const isBusy = isPurchasing || isPricing || isLoading;

  return (
    <>
      {eventHasTos && <EventTosCheckbox control={control} eventName={eventName} {...cart} />}
      <TosDisclaimer className={eventHasTos ? undefined : 'text-center'} />
      <EventPageButton
        usePrimaryColor
        loading={isBusy}
        disabled={isBusy || !summary || (eventHasTos && !hasAgreed)}
        mixpanelParams={{ eventName: 'Mobile-  Purchase Tickets Clicked-  Event Page Checkout' }}
        onPress={purchase}
      >
        {summary && purchaseLabel(summary.cartInfo)}
      </EventPageButton>
      <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isPurchasing} onPress={onClose} />
    </>
  );
}
