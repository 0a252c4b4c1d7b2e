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
  /** The buyer is claiming a waitlist offer, and leaving declines it. */
  waitlistOffer: boolean;
  isDeclining: boolean;
  onClose: () => void;
  onPurchaseComplete: () => void;
}

/** The last step: the price, and the button that buys. */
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
  // The footer is unmounted while the keyboard is open, so the consent and the running payment live here.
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
          // Who has typed a promo code without sending it sees the new price first, and pays with the next press.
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
