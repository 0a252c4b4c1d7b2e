import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { type BreakdownPalette, CartItem } from './pricing/CartItem';

interface Props {
  salesTax: number;
  currency?: string;
  palette: BreakdownPalette;
}

export const PricingBreakdownSalesTax = ({ salesTax, currency, palette }: Props) =>
  salesTax > 0 && (
    <CartItem descriptor="Sales tax" subtitle={formatPriceWithCurrencyCode(salesTax, currency)} palette={palette} />
  );
