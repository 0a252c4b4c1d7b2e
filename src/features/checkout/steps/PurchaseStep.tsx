import type { ReactNode } from 'react';
import { type Control, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { type CheckoutSummary, useIsUpdatingCart } from '../cart';
import { type ConsentForm, EventTosCheckbox, TosDisclaimer } from '../payment/EventTosCheckbox';
import { purchaseLabel } from '../payment/purchaseLabel';
import { usePurchase } from '../payment/usePurchase';
import { CheckoutPricingBreakdown } from '../pricing/CheckoutPricingBreakdown';
import { FooterLink, StepLayout } from './StepLayout';

export interface EventOnSale {
  eventUrl: string;
  isUsingShortLink: boolean;
  eventName: string;
  /** Where the event's own terms are, if it has any. */
  eventTosUrl?: string;
}

interface Props {
  cartId: string;
  summary?: CheckoutSummary;
  isFetchingSummary: boolean;
  event: EventOnSale;
  header: ReactNode;
  /** The buyer is claiming a waitlist offer, and leaving declines it. */
  waitlistOffer: boolean;
  isDeclining: boolean;
  onClose: () => void;
  onPurchaseComplete: (how?: { isPaid: boolean }) => void;
}

/** The last step: the price, and the button that buys. */
export function PurchaseStep({
  cartId,
  summary,
  isFetchingSummary,
  event,
  header,
  waitlistOffer,
  isDeclining,
  onClose,
  onPurchaseComplete,
}: Props) {
  const { eventUrl, isUsingShortLink } = event;
  const isPricing = useIsUpdatingCart(cartId) || isFetchingSummary;
  // The footer is unmounted while the keyboard is open, so the consent and the running payment live here.
  const { control } = useForm<ConsentForm>({ defaultValues: { agreeEventTerms: false } });
  const { purchase, isPurchasing } = usePurchase({ cartId, summary, eventUrl, isUsingShortLink, onPurchaseComplete });

  return (
    <StepLayout
      header={header}
      footer={
        <PurchaseTicketsActionButtons
          consent={control}
          cartInfo={summary?.cartInfo}
          event={event}
          waitlistOffer={waitlistOffer}
          isPricing={isPricing}
          isLoading={isPurchasing || isDeclining}
          onPurchase={purchase}
          onClose={onClose}
        />
      }
    >
      {summary && <CheckoutPricingBreakdown cartId={cartId} summary={summary} isPricing={isPricing} />}
    </StepLayout>
  );
}

interface ActionButtonsProps extends Pick<Props, 'event' | 'waitlistOffer' | 'onClose'> {
  consent: Control<ConsentForm>;
  cartInfo?: CheckoutSummary['cartInfo'];
  /** The server is working out the price, which may change. */
  isPricing: boolean;
  /** The purchase, or the refusal of the offer, is on its way: nobody leaves before its end. */
  isLoading: boolean;
  onPurchase: () => void;
}

function PurchaseTicketsActionButtons({
  consent,
  cartInfo,
  event,
  waitlistOffer,
  isPricing,
  isLoading,
  onPurchase,
  onClose,
}: ActionButtonsProps) {
  const { palette } = useEventPageContext();
  const hasAgreed = useWatch({ control: consent, name: 'agreeEventTerms' });
  const isBusy = isPricing || isLoading;
  const { eventName, eventTosUrl } = event;

  return (
    <>
      {/* The organizer's questions may come first, and only the summary tells. The terms wait for it. */}
      {cartInfo && (
        // Content scrolls under the terms, which get a background because people have to read what they agree to.
        <View className="gap-3 rounded-lg p-2" style={{ backgroundColor: palette.backgroundLight }}>
          {eventTosUrl && <EventTosCheckbox control={consent} {...{ eventName, eventTosUrl }} />}
          <TosDisclaimer className={eventTosUrl ? undefined : 'text-center'} />
        </View>
      )}
      <EventPageButton
        usePrimaryColor
        loading={isBusy}
        disabled={isBusy || !cartInfo || (!!eventTosUrl && !hasAgreed)}
        onPress={onPurchase}
      >
        {cartInfo && purchaseLabel(cartInfo)}
      </EventPageButton>
      <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isLoading} onPress={onClose} />
    </>
  );
}
