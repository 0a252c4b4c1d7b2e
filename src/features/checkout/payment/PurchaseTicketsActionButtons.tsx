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
  /** The buyer is claiming a waitlist offer, and leaving declines it. */
  waitlistOffer: boolean;
  /** The server is working out the price, which may change. */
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
      {/* The organizer's questions may come first, and only the summary tells. The terms wait for it. */}
      {cartInfo && (
        // Content scrolls under the terms, which get a background because people have to read what they agree to.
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
