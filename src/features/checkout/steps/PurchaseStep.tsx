import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import type { CheckoutSummary } from '../cart/records';
import { useIsUpdatingCart } from '../cart/useUpdateCart';
import type { ConsentForm } from '../payment/EventTosCheckbox';
import { PurchaseTicketsActionButtons } from '../payment/PurchaseTicketsActionButtons';
import { usePurchase } from '../payment/usePurchase';
import { CheckoutPricingBreakdown } from '../pricing/CheckoutPricingBreakdown';
import { usePromoCode } from '../pricing/usePromoCode';
import { StepLayout } from './StepLayout';

interface Props {
  cartId: string;
  summary?: CheckoutSummary;
  isFetchingSummary: boolean;
  eventUrl: string;
  isUsingShortLink: boolean;
  eventName: string;
  eventHasTos: boolean;
  header: ReactNode;
  /** Leaving declines the offer that is being claimed. */
  waitlistOffer: boolean;
  isDeclining: boolean;
  onClose: () => void;
  onPurchaseComplete: () => void;
}

/** What it costs, and the button that buys. */
export function PurchaseStep({
  cartId,
  summary,
  isFetchingSummary,
  header,
  isDeclining,
  onPurchaseComplete,
  ...footer
}: Props) {
  const { eventUrl, isUsingShortLink } = footer;
  const isPricing = useIsUpdatingCart(cartId) || isFetchingSummary;
  const promoCode = usePromoCode(cartId);
  // Not in the footer: that goes while the keyboard is up, and a consent and a running payment stay.
  const { control } = useForm<ConsentForm>({ defaultValues: { agreeEventTerms: false } });
  const { purchase, isPurchasing } = usePurchase({ cartId, summary, eventUrl, isUsingShortLink, onPurchaseComplete });

  return (
    <StepLayout
      header={header}
      footer={
        <PurchaseTicketsActionButtons
          {...footer}
          consent={control}
          cartInfo={summary?.cartInfo}
          isPricing={isPricing}
          isLoading={isPurchasing || isDeclining}
          // Who forgets to send a code sees its price before paying.
          onPurchase={() => promoCode.send() || purchase()}
        />
      }
    >
      {summary && (
        <CheckoutPricingBreakdown cartId={cartId} summary={summary} promoCode={promoCode} isPricing={isPricing} />
      )}
    </StepLayout>
  );
}
