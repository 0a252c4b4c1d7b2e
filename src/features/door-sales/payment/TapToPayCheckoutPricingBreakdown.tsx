import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { CheckoutSummary } from '@/features/checkout/cart';
import {
  PricingBreakdownCartItems,
  PricingBreakdownFees,
  PricingBreakdownSalesTax,
} from '@/features/checkout/PricingBreakdown';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { onLeaving } from '@/platform/input/onLeaving';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  palette: EventPagePalette;
  currency: string;
  cartItems?: CheckoutSummary['cartInfo']['items'];
  feesBreakdown?: CheckoutSummary['cartInfo']['feeBreakdown'];
  salesTax?: number;
}

/** What the total is made of. */
export function TapToPayCheckoutPricingBreakdown({ palette, currency, cartItems, feesBreakdown, salesTax = 0 }: Props) {
  if (!cartItems || !feesBreakdown) return null;
  const rows = { currency, palette: { ...palette, textTertiary: colors.textSecondary } };
  return (
    <Animated.View entering={FadeIn} exiting={onLeaving(FadeOut)} style={styles.card}>
      <PricingBreakdownCartItems cartItems={cartItems} {...rows} />
      <SeparatorLine direction="horizontal" thickness={1} margin={0} color={palette.backgroundLight} />
      <PricingBreakdownFees fees={feesBreakdown} {...rows} />
      <PricingBreakdownSalesTax salesTax={salesTax} {...rows} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XL,
    padding: Spacing.XL,
    borderRadius: BorderRadius.L,
    borderCurve: 'continuous',
    backgroundColor: colors.backgroundSecondary,
  },
});
