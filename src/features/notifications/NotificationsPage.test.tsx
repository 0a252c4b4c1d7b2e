import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { SectionList } from 'react-native';
import { queryClient, trpc } from '@/services/api/trpc';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { NotificationsPage } from './NotificationsPage';
import type { NotificationSection } from './page/getNotificationSections';

const MARK = 'notifications.updateNotificationsAsRead';

function open(handle: string) {
  signInAs(handle);
  renderInApp(<NotificationsPage />);
}

// Nothing has a size in a test, so the list can't tell by itself what is on the screen.
const list = () => screen.UNSAFE_getByType(SectionList);
const sections = (): NotificationSection[] => list().props.sections;
const show = (...items: object[]) =>
  act(() => list().props.onViewableItemsChanged({ viewableItems: items.map((item) => ({ item })) }));

test('what has been seen is marked once, stays under "New", and is read again when the page is left', async () => {
  open('ada');
  await screen.findByText('New');
  const [fresh, today] = sections();
  const [first, second, third] = fresh.data;
  expect(sections().map(({ key }) => key)).toEqual([
    'New',
    'Today',
    'Yesterday',
    'Last 7 Days',
    'Last 30 Days',
    'Older',
  ]);

  show(fresh, first, second);
  show(second, third, today.data[0]);
  show(first);
  await answered();
  expect(localServer.callsTo(MARK)).toEqual([
    { notificationIds: [first._id, second._id] },
    { notificationIds: [third._id] },
  ]);
  expect(sections()[0].data).toHaveLength(20);

  act(() => router.replace('/account'));
  await waitFor(() =>
    expect(queryClient.getQueryState(trpc.notifications.getNotifications.queryKey())?.isInvalidated).toBe(true),
  );
});

test.each([
  ['olivia', 'link', /^Finance Tab/, () => `/groups/${sample.group('gleis-neun')._id}/finance`],
  [
    'olivia',
    'button',
    'Velvet Hour',
    () => `/groups/${sample.group('harbour-nights')._id}/event/${sample.event('velvet-hour')._id}`,
  ],
  ['ada', 'link', /^Neon Harbour/, () => '/e/neon-harbour'],
])('%s follows the %s %s', async (handle, role, name, address) => {
  open(handle);
  fireEvent.press((await screen.findAllByRole(role, { name }))[0]);
  expect(currentAddress()).toBe(address());
});

test('a failed load is not an empty list', async () => {
  const mend = localServer.cutOff('notifications.getNotifications');
  open('ben');
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('No notifications yet')).toBeNull();
  mend();
  fireEvent.press(retry);
  expect(await screen.findByText('No notifications yet')).toBeVisible();
});
