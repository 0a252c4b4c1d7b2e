import { type BreakdownPalette, CartItem, lineAmount } from './pricing/CartItem';

interface Props {
  salesTax: number;
  currency?: string;
  palette: BreakdownPalette;
}

export const PricingBreakdownSalesTax = ({ salesTax, currency, palette }: Props) =>
  salesTax > 0 && <CartItem descriptor="Sales tax" subtitle={lineAmount(salesTax, currency)} palette={palette} />;
