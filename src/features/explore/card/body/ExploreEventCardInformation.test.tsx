import { fireEvent, render, screen } from '@testing-library/react-native';
import { ExploreEventCardInformation } from './ExploreEventCardInformation';

test('the name leads to the event, the place doesn’t', () => {
  const onPressHeader = jest.fn();
  render(<ExploreEventCardInformation title=" Neon Harbour " location="The Boathouse" onPressHeader={onPressHeader} />);
  fireEvent.press(screen.getByText('The Boathouse'));
  expect(onPressHeader).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('link', { name: 'Neon Harbour' }));
  expect(onPressHeader).toHaveBeenCalledTimes(1);
});
