import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { onLeaving } from '@/platform/input/onLeaving';
import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { CheckoutSummary } from '../cart';
import {
  CartItem,
  PricingBreakdownCartItems,
  PricingBreakdownFees,
  PricingBreakdownSalesTax,
  PricingBreakdownTotal,
} from '../PricingBreakdown';
import { AffirmChoice } from './AffirmChoice';
import { PromoCodeField } from './PromoCodeField';

interface Props {
  cartId: string;
  summary: CheckoutSummary;
  /** The server is working out the price, which may change. */
  isPricing: boolean;
}

/** What the server charges, and why. */
export function CheckoutPricingBreakdown({ cartId, summary: { cartInfo, promoCodeInfo }, isPricing }: Props) {
  const { palette } = useEventPageContext();
  const { currency, total } = cartInfo;
  const colors = { currency, palette };
  const line = <SeparatorLine direction="horizontal" thickness={0.3} color={palette.backgroundLight} margin={0} />;

  return (
    <Animated.View
      entering={FadeIn}
      exiting={onLeaving(FadeOut)}
      style={[styles.card, { backgroundColor: palette.backgroundLighter }]}
    >
      <PricingBreakdownCartItems cartItems={cartInfo.items} {...colors} />
      <PricingBreakdownFees fees={cartInfo.feeBreakdown} {...colors} />
      <PricingBreakdownSalesTax salesTax={cartInfo.salesTax} {...colors} />
      {promoCodeInfo?.validCode && (
        <CartItem
          bold
          descriptor="Discount Applied"
          subtitle={`–${formatPriceWithCurrencyCode(promoCodeInfo.discount, currency)}`}
          palette={palette}
        />
      )}
      {cartInfo.paymentMethodTypes.includes('affirm') && (
        <>
          {line}
          <AffirmChoice cartId={cartId} isSelected={cartInfo.affirmSelected} disabled={isPricing} />
        </>
      )}
      {line}
      <PricingBreakdownTotal total={total} isLoading={isPricing} {...colors} />
      {promoCodeInfo && !promoCodeInfo.validCode && total > 0 && <PromoCodeField cartId={cartId} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.L, padding: Spacing.XL, borderRadius: BorderRadius.M },
});
