import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localServer, signInAs } from '../localServer';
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
