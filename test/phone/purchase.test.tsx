import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Platform } from 'react-native';
import { localServer, sample, signInAs } from '../localServer';
import { openApp, settle } from './phone';

async function press(name: string | RegExp) {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

test('a ticket is bought', async () => {
  signInAs('ben');
  const ordersBefore = localServer.world.orders.size;
  await openApp('/e/neon-harbour');
  for (const name of [/^Buy tickets/, 'Increase General', /^Checkout/, 'Purchase ticket', 'Pay']) await press(name);

  await screen.findByRole('heading', { name: "YOU'RE GOING" });
  await settle();
  expect(localServer.world.orders.size).toBe(ordersBefore + 1);
});

test("an event's own terms can be read without leaving the checkout", async () => {
  signInAs('ben');
  const event = sample.event('neon-harbour');
  event.termsOfService = 'No swimming.';
  await openApp(`/f/${event.hexUrl}`);
  for (const name of [/^Buy tickets/, 'Increase General', /^Checkout/]) await press(name);

  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  fireEvent.press((await screen.findAllByText('Terms of Service'))[0]);
  // A browser opens them. Android would hand their address back to the app, which has no such page.
  if (Platform.OS === 'ios') expect(ask).toHaveBeenCalledTimes(1);
  else {
    const page = await screen.findByLabelText('Terms of Service');
    expect(page).toHaveProp('source', { uri: expect.stringMatching(/\/e\/neon-harbour\/tos$/) });
    expect(ask).not.toHaveBeenCalled();
  }
  expect(screen.getByRole('button', { name: 'Purchase ticket', hidden: true })).toBeOnTheScreen();
});
