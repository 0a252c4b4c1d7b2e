import { StyleSheet, View } from 'react-native';
import { type AccountOrder, getOrderCurrencySymbol } from '@/features/order-data/AccountOrder';
import { formatPrice } from '@/shell/text/money';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = { order: AccountOrder };

/** What an order cost, as the server says. */
export const OrderReceiptDetails = ({ order }: Props) => (
  <View style={styles.panel}>
    <Header variants={['h4']}>Breakdown</Header>
    <OrderReceiptItems order={order} />
    <OrderReceiptFees order={order} />
    <OrderReceiptDiscount order={order} />
    <SeparatorLine direction="horizontal" thickness={1} color={Colors.palettes.brand[800]} />
    <OrderReceiptTotal order={order} />
    <OrderReceiptRefund order={order} />
  </View>
);

const OrderReceiptItems = ({ order: { items, currency } }: Props) =>
  items.map(({ name, qty, price }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same name
    <OrderItemRow key={index} title={name} qty={qty} description={money(price, currency)} />
  ));

const OrderReceiptFees = ({ order: { fees, currency } }: Props) =>
  fees.map(({ name, price }) => (
    <OrderItemRow key={name} title={name} description={money(price, currency)} additionalTextVariants={['greyLight']} />
  ));

const OrderReceiptDiscount = ({ order: { discount, discountCode, currency } }: Props) =>
  !!discount &&
  !!discountCode && (
    <OrderItemRow
      title={`Promo: ${discountCode}`}
      description={`-${money(discount, currency)}`}
      additionalTextVariants={['secondary', 'bold']}
    />
  );

const OrderReceiptTotal = ({ order: { paymentPlans, total, currency } }: Props) =>
  paymentPlans?.length ? (
    <OrderPaymentPlans paymentPlans={paymentPlans} currency={getOrderCurrencySymbol(currency)} />
  ) : (
    <OrderItemRow title="Total" description={money(total, currency)} additionalTextVariants={['bold']} />
  );

const OrderReceiptRefund = ({ order: { refundAmount, currency } }: Props) =>
  !!refundAmount && (
    <OrderItemRow
      title="Refunded"
      description={money(refundAmount, currency)}
      additionalTextVariants={['success', 'bold']}
    />
  );

const money = (amount: number, currency: AccountOrder['currency']) =>
  formatPrice(amount, getOrderCurrencySymbol(currency));

interface PaymentPlansProps {
  paymentPlans: NonNullable<AccountOrder['paymentPlans']>;
  /** The currency's symbol. */
  currency: string;
}

/** The instalments of a financed order. */
const OrderPaymentPlans = ({ paymentPlans, currency }: PaymentPlansProps) => (
  <>
    <Header variants={['h4']}>Financing</Header>
    {paymentPlans.map(({ date, status, price }) => (
      <OrderItemRow key={date} title={`${date} - ${readable(status)}`} description={`${currency}${price}`} />
    ))}
    <SeparatorLine direction="horizontal" thickness={0.5} color={Colors.greyMediumLight} />
  </>
);

const readable = (status: string) => status.charAt(0).toUpperCase() + status.slice(1).replace('_', ' ');

interface ItemRowProps {
  title: string;
  description: string;
  qty?: number;
  additionalTextVariants?: ParagraphVariant[];
}

/** One line of a bill. */
function OrderItemRow({ title, description, qty, additionalTextVariants = [] }: ItemRowProps) {
  const variants = ['small', 'light', ...additionalTextVariants] as const;
  return (
    <View style={styles.row}>
      <Paragraph variants={variants} style={styles.title}>
        {title}
      </Paragraph>
      {!!qty && <Paragraph variants={['right', ...variants]}>x{qty}</Paragraph>}
      <Paragraph variants={['right', ...variants]} style={styles.amount}>
        {description}
      </Paragraph>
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
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.S },
  title: { flex: 1 },
  amount: { minWidth: '25%' },
});
