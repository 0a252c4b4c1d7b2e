import { screen, waitFor } from '@testing-library/react-native';
import { newObjectId } from '@/domain/ids';
import type { Event } from '../../../server/world/events/records';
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

test.each<[Partial<Event>, string]>([
  [{ status: 'draft' }, 'Draft'],
  [{ status: 'live' }, 'Upcoming'],
  [{ status: 'live', startUtc: '2020-01-01T00:00:00Z' }, 'Happening Now'],
])('an event with %j is called what it is', async (facts, chip) => {
  const event = Object.assign(sample.event('nachtzug'), facts);
  localServer.world.events = new Map([[event._id, event]]);
  signInAs('olivia');
  openEvents('gleis-neun');
  await screen.findByText(event.name);
  // The first tab is called "Upcoming" too.
  expect(screen.getAllByText(/^(Upcoming|Draft|Happening Now)$/).at(-1)).toHaveTextContent(chip);
});
