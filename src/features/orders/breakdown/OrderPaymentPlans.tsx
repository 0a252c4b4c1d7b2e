import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OrderItemRow } from './OrderItemRow';

interface Props {
  paymentPlans: NonNullable<AccountOrder['paymentPlans']>;
  /** The currency's symbol. */
  currency: string;
}

/** The instalments of a financed order. */
export const OrderPaymentPlans = ({ paymentPlans, currency }: Props) => (
  <>
    <Header variants={['h4']}>Financing</Header>
    {paymentPlans.map(({ date, status, price }) => (
      <OrderItemRow key={date} title={`${date} - ${readable(status)}`} description={`${currency}${price}`} />
    ))}
    <SeparatorLine direction="horizontal" thickness={0.5} color={Colors.greyMediumLight} />
  </>
);

const readable = (status: string) => status.charAt(0).toUpperCase() + status.slice(1).replace('_', ' ');
