import { render, screen } from '@testing-library/react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { OrderReceiptDetails } from './OrderReceiptDetails';

const order = {
  items: [{ name: 'General', qty: 2, price: 36 }],
  fees: [{ name: 'Service fee', price: 4 }],
  discount: 0,
  discountCode: '',
  total: 40,
  currency: 'USD',
} as Partial<AccountOrder> as AccountOrder;

const plan = (date: string, status: string) => ({ date, status, price: 33.5 });

test.each<[string, Partial<AccountOrder>, string[]]>([
  ['a plain order', {}, ['Total', '$40.00']],
  ['a code without a discount', { discountCode: 'TEN' }, ['Total', '$40.00']],
  ['a promo code', { discount: 3.6, discountCode: 'TEN', total: 36.4 }, ['Promo: TEN', '-$3.60', 'Total', '$36.40']],
  ['a refund', { refundAmount: 20 }, ['Total', '$40.00', 'Refunded', '$20.00']],
  [
    'instalments in place of the total',
    { paymentPlans: [plan('Mar 4', 'paid'), plan('Apr 4', 'past_due')] },
    ['Financing', 'Mar 4 - Paid', '$33.5', 'Apr 4 - Past due', '$33.5'],
  ],
])('%s', (_, facts, rest) => {
  render(<OrderReceiptDetails order={{ ...order, ...facts }} />);
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))).toEqual([
    'Breakdown',
    'General',
    'x2',
    '$36.00',
    'Service fee',
    '$4.00',
    ...rest,
  ]);
});

test.each([
  ['EUR', '€40.00'],
  ['€', '€40.00'],
  [undefined, '$40.00'],
])('an order in %s', (currency, total) => {
  render(<OrderReceiptDetails order={{ ...order, currency }} />);
  screen.getByText(total);
});
