import { screen, waitFor } from '@testing-library/react-native';
import { newObjectId } from '@/domain/ids';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { EventsPage } from './EventsPage';

const openEvents = (url: string) =>
  renderInApp(<EventsPage />, { route: 'groups/[groupId]/events', url: `/groups/${sample.group(url)._id}/events` });

const pagesAsked = () =>
  (localServer.callsTo('groups.getGroupEvents') as { status: string; cursor?: string }[]).filter(
    ({ status }) => status === 'active',
  );

test('a long series is one card, and the list fills itself a page at a time', async () => {
  const { _id: groupId } = sample.group('gleis-neun');
  const { startUtc, endUtc } = sample.event('nachtzug');
  for (let dates = 0; dates < 60; dates++) {
    const date = { ...sample.event('tuesday-jazz'), _id: newObjectId(), groupId, startUtc, endUtc };
    localServer.world.events.set(date._id, date);
  }
  signInAs('olivia');
  openEvents('gleis-neun');
  await waitFor(() => expect(pagesAsked()).toHaveLength(3));
  await answered();
  expect(new Set(pagesAsked().map(({ cursor }) => cursor)).size).toBe(3);
  expect(pagesAsked()).toHaveLength(3);
  expect(screen.getAllByText('Event Series')).toHaveLength(1);
});

test('a series stays one card when the person’s role was lost', async () => {
  signInAs('olivia');
  localServer.cutOff('permissions.hasRole');
  openEvents('harbour-nights');
  await screen.findAllByText('Event Series');
  await answered();
  expect(screen.queryByText('Tuesday Jazz Night')).toBeNull();
});

test('events that did not come are not no events', async () => {
  signInAs('olivia');
  localServer.cutOff('groups.getGroupEvents');
  openEvents('harbour-nights');
  await screen.findAllByText('Try again');
  expect(screen.queryByText('You have no upcoming events')).toBeNull();
});

test('a card says by its tab whether its event is over', async () => {
  const event = Object.assign(sample.event('nachtzug'), { status: 'draft', startUtc: '2020-01-01T00:00:00Z' });
  localServer.world.events = new Map([[event._id, event]]);
  signInAs('olivia');
  openEvents('gleis-neun');
  await screen.findByText(event.name);
  // The first tab is called "Upcoming" too.
  expect(screen.getAllByText(/^(Upcoming|Draft|Happening Now)$/).at(-1)).toHaveTextContent('Upcoming');
});
