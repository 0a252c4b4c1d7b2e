import { StyleSheet, View } from 'react-native';
import { formatPrice, getCurrencySymbol } from '@/shell/text/money';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { AccountOrder } from '../AccountOrder';
import { OrderItemRow } from './OrderItemRow';
import { OrderPaymentPlans } from './OrderPaymentPlans';

/** What an order cost, as the server says. */
export function OrderReceiptDetails({ order }: { order: AccountOrder }) {
  const { items, fees, discount, discountCode, paymentPlans, total, refundAmount } = order;
  const symbol = getCurrencySymbol(order.currency);
  const price = (amount: number) => formatPrice(amount, symbol);

  return (
    <View style={styles.panel}>
      <Header variants={['h4']}>Breakdown</Header>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same name
        <OrderItemRow key={index} title={item.name} qty={item.qty} description={price(item.price)} />
      ))}
      {fees.map((fee) => (
        <OrderItemRow
          key={fee.name}
          title={fee.name}
          description={price(fee.price)}
          additionalTextVariants={['greyLight']}
        />
      ))}
      {!!discount && !!discountCode && (
        <OrderItemRow
          title={`Promo: ${discountCode}`}
          description={`-${price(discount)}`}
          additionalTextVariants={['secondary', 'bold']}
        />
      )}
      <SeparatorLine direction="horizontal" thickness={1} color={Colors.palettes.brand[800]} />
      {paymentPlans?.length ? (
        <OrderPaymentPlans paymentPlans={paymentPlans} currency={symbol} />
      ) : (
        <OrderItemRow title="Total" description={price(total)} additionalTextVariants={['bold']} />
      )}
      {!!refundAmount && (
        <OrderItemRow title="Refunded" description={price(refundAmount)} additionalTextVariants={['success', 'bold']} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacing.XS,
    padding: Spacing.L,
    borderRadius: BorderRadius.L,
    backgroundColor: Colors.backgroundDark,
  },
});
