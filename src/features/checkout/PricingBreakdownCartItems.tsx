import { Column } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import type { CheckoutSummary } from './cart/records';
import { type BreakdownPalette, CartItem, lineAmount } from './pricing/CartItem';

interface Props {
  cartItems: CheckoutSummary['cartInfo']['items'];
  currency?: string;
  palette: BreakdownPalette;
}

export const PricingBreakdownCartItems = ({ cartItems, currency, palette }: Props) => (
  <Column gap={4}>
    {cartItems.map(({ quantity, descriptor, totalRawPrice }, index) => (
      <CartItem
        // biome-ignore lint/suspicious/noArrayIndexKey: two custom amounts may have one name, and lines never move
        key={index}
        descriptor={`${quantity}x ${descriptor}`}
        subtitle={lineAmount(totalRawPrice, currency)}
        badgeChildren={
          <Text variant="xsmall" style={{ color: palette.textTertiary }}>
            {quantity}
          </Text>
        }
        palette={palette}
      />
    ))}
  </Column>
);
