import { fireEvent, render, screen } from '@testing-library/react-native';
import type { AccountOrder, OrderTicket } from '@/features/order-data/AccountOrder';
import { OrderCard } from './OrderCard';

jest.mock('@/services/telemetry/useMixpanel', () => ({ useMixpanel: () => ({ trackEvent: jest.fn() }) }));

const regular = { typeID: 'a', name: 'GA' };
const pendingReturn = { ...regular, isPendingReturn: true, isPendingOrCompletedAction: true };
const offeredReturn = { ...pendingReturn, isReturnOffered: true };
const pendingTransfer = { ...regular, isPendingTransfer: true, isPendingOrCompletedAction: true };
const gone = { ...regular, isPendingOrCompletedAction: true };

const press = jest.fn();

const draw = (tickets: Partial<OrderTicket>[], returns = true) =>
  render(
    <OrderCard
      order={{ name: 'Neon Harbour', flyer: '', items: [], tickets } as unknown as AccountOrder}
      cutoutColor="black"
      ticketReturnsFeatureFlagEnabled={returns}
      onPress={() => press('card')}
      onPendingTransferPress={() => press('transfers')}
      onPendingReturnPress={() => press('returns')}
    />,
  );

const rows = () => screen.queryAllByText(/^(Your|Return|Transfer) /).map(({ props }) => props.children);

test.each<[string, Partial<OrderTicket>[], string[]]>([
  ['all on their way', [pendingTransfer, gone], ['Transfer pending']],
  ['everything', [pendingTransfer, regular, pendingReturn], ['Your tickets', 'Return pending', 'Transfer pending']],
  ['nothing left', [gone], []],
])('rows: %s', (_, tickets, expected) => {
  draw(tickets);
  expect(rows()).toEqual(expected);
});

test('without the feature, tickets that are being returned show nowhere', () => {
  draw([pendingReturn], false);
  expect(rows()).toEqual([]);
});

test.each<[string, Partial<OrderTicket>[], unknown[][]]>([
  ['all have been offered', [offeredReturn, regular], []],
  ['one has not', [offeredReturn, pendingReturn], [['returns']]],
  ['another could be returned', [offeredReturn, { ...regular, isReturnable: true }], [['returns']]],
])('returns open unless there is nothing to change: %s', (_, tickets, presses) => {
  press.mockClear();
  draw(tickets);
  fireEvent.press(screen.getByText('Return pending'));
  expect(press.mock.calls).toEqual(presses);
});

test('the card opens by its own rows, not by those below', () => {
  press.mockClear();
  draw([regular, pendingTransfer]);
  fireEvent.press(screen.getByText('Your tickets'));
  fireEvent.press(screen.getByText('Transfer pending'));
  expect(press.mock.calls).toEqual([['card'], ['transfers']]);
});
