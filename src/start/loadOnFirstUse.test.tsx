import { fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { renderInApp } from '../../test/localServer';
import { loadOnFirstUse } from './loadOnFirstUse';

const tickets = { default: () => <Text>Tickets</Text> };

class Boundary extends Component<PropsWithChildren, { error?: Error }> {
  state: { error?: Error } = {};
  static getDerivedStateFromError = (error: Error) => ({ error });
  render = () => (this.state.error ? <Text>{this.state.error.message}</Text> : this.props.children);
}

test('a screen is loaded when it is first opened, and is there at once from then on', async () => {
  const load = jest.fn(async () => tickets);
  const Screen = loadOnFirstUse(load);
  expect(load).not.toHaveBeenCalled();

  render(<Screen />);
  await screen.findByText('Tickets');
  render(<Screen />);
  expect(screen.getByText('Tickets')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);
});

test('broken code reaches the error screen, and the next opening tries again', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {}); // React logs what a boundary catches
  const Screen = loadOnFirstUse(jest.fn().mockRejectedValueOnce(new Error('Broken')).mockResolvedValue(tickets));

  render(<Screen />, { wrapper: Boundary });
  await screen.findByText('Broken');
  render(<Screen />, { wrapper: Boundary });
  await screen.findByText('Tickets');
  logged.mockRestore();
});

test('code that got lost on its way is asked for again in place', async () => {
  const lost = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });
  const Screen = loadOnFirstUse(jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(tickets));

  renderInApp(<Screen />);
  await screen.findByText('Check your connection and try again.');
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Tickets');
});
