import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { OldVexoOrderLikeCardMultipleTickets } from './OldVexoOrderLikeCardMultipleTickets';

const tickets = [
  { totalTickets: 2, ticketName: 'GA' },
  { totalTickets: 1, ticketName: 'VIP' },
  { totalTickets: 3, ticketName: 'Table' },
];

const draw = () => render(<OldVexoOrderLikeCardMultipleTickets tickets={tickets} textColor="white" />);
const copy = () => screen.queryByTestId('measured', { includeHiddenElements: true });
const layOut = (lines: number) =>
  fireEvent(copy() as never, 'layout', {
    nativeEvent: { layout: { height: lines * 18 * Dimensions.get('window').fontScale } },
  });

test('drops ticket types until the rest fit on two lines, and remembers how many did', () => {
  draw();
  expect(screen.getByText('2x GA, 1x VIP, 3x Table')).toBeVisible();
  layOut(3);
  expect(screen.getByText('2x GA, 1x VIP + 3 more')).toBeVisible();
  layOut(3);
  layOut(2);
  expect(screen.getByText('2x GA + 4 more')).toBeVisible();
  expect(copy()).toBeNull();

  screen.unmount();
  draw();
  expect(screen.getByText('2x GA + 4 more')).toBeVisible();
  expect(copy()).toBeNull();
});
