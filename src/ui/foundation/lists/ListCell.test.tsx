import { render, screen } from '@testing-library/react-native';
import { ListCell } from './ListCell';

test('a size that comes late goes to the row’s present listener, and to none once the row has gone', () => {
  const [asSixth, asFirst] = [jest.fn(), jest.fn()];
  render(<ListCell testID="row" index={5} onLayout={asSixth} />);
  const tellLate = screen.getByTestId('row').props.onLayout;

  screen.rerender(<ListCell testID="row" index={0} onLayout={asFirst} />);
  tellLate({});
  screen.unmount();
  tellLate({});
  expect(asSixth).not.toHaveBeenCalled();
  expect(asFirst).toHaveBeenCalledTimes(1);
});
