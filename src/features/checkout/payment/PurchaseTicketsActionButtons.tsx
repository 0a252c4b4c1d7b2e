import { type Control, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import type { CheckoutSummary } from '../cart/records';
import { FooterLink } from '../steps/FooterLink';
import { type ConsentForm, EventTosCheckbox } from './EventTosCheckbox';
import { purchaseLabel } from './purchaseLabel';
import { TosDisclaimer } from './TosDisclaimer';

interface Props {
  consent: Control<ConsentForm>;
  cartInfo?: CheckoutSummary['cartInfo'];
  eventUrl: string;
  isUsingShortLink: boolean;
  eventName: string;
  eventHasTos: boolean;
  /** Leaving declines the offer that is being claimed. */
  waitlistOffer: boolean;
  /** The server may be about to name another price. */
  isPricing: boolean;
  /** The purchase, or the refusal of the offer, is on its way: nobody leaves before its end. */
  isLoading: boolean;
  onPurchase: () => void;
  onClose: () => void;
}

/** The last step: consent, and the button that buys. */
export function PurchaseTicketsActionButtons({
  consent,
  cartInfo,
  eventHasTos,
  waitlistOffer,
  isPricing,
  isLoading,
  onPurchase,
  onClose,
  ...event
}: Props) {
  const { palette } = useEventPageContext();
  const hasAgreed = useWatch({ control: consent, name: 'agreeEventTerms' });
  const isBusy = isPricing || isLoading;

  return (
    <>
      {/* Before the summary nobody knows whether the organizer's questions come first. */}
      {cartInfo && (
        // Content scrolls below it, and what people agree to has to be legible.
        <View className="gap-3 rounded-lg p-2" style={{ backgroundColor: palette.backgroundLight }}>
          {eventHasTos && <EventTosCheckbox control={consent} {...event} />}
          <TosDisclaimer className={eventHasTos ? undefined : 'text-center'} />
        </View>
      )}
      <EventPageButton
        usePrimaryColor
        loading={isBusy}
        disabled={isBusy || !cartInfo || (eventHasTos && !hasAgreed)}
        onPress={onPurchase}
      >
        {cartInfo && purchaseLabel(cartInfo)}
      </EventPageButton>
      <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isLoading} onPress={onClose} />
    </>
  );
}
