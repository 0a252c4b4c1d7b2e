import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { happened } from '@/services/api/happened';
import { Providers } from '@/start/Providers';
import { answered, localServer, sample, signInAs } from '../../../../test/localServer';
import { useEventItems } from './useEventItems';

function Scanned() {
  const { items } = useEventItems({ groupId: sample.group('harbour-nights')._id, status: 'active', search: '' });
  const scanned = items.map((item) => 'scannedTickets' in item && `${item.name}: ${item.scannedTickets}`);
  return <Text>{scanned.join()}</Text>;
}

const Root = () => (
  <Providers>
    <Stack />
  </Providers>
);

test('check-ins reach the list of events when somebody comes back to it, and not one by one', async () => {
  signInAs('olivia');
  renderRouter({ _layout: Root, index: Scanned, door: () => null });
  jest.useRealTimers();
  await screen.findByText(/Velvet Hour: 0/);
  const calls = () => localServer.callsTo('groups.getGroupEvents').length;
  await answered();
  const before = calls();

  await act(async () => router.push('/door'));
  sample.order('cleo', 'velvet-hour').tickets[0].scanned = true;
  for (const _scan of [1, 2]) await act(() => happened('ticketsScanned', { eventId: sample.event('velvet-hour')._id }));
  expect(calls()).toBe(before);
  await act(async () => router.back());
  await screen.findByText(/Velvet Hour: 1/);
  expect(calls()).toBe(before + 1);
});
