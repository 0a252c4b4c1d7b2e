/*
 * Drives the search routes against a local server, from typing to the address that a press leads
 * to. Most tests open a route with a text in the URL, wait for what appears, and then check the
 * calls the server received or the texts that must be absent. The last one checks the subtitle
 * text alone, without rendering.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import type { ReactElement } from 'react';
import { answered, currentAddress, localServer, renderInApp } from '../../../test/localServer';
import { generateSubtitleText } from './parts/ResultRow';
import { Search, SearchEvents, SearchOrganizations } from './searchRoutes';

const EVENTS = 'search.searchForEvents';

/**
 * Supplies the header height that the pages read from context, and puts the text in the URL, where
 * the routes look for it.
 */
const open = (page: ReactElement, query: string) =>
  renderInApp(<HeaderHeightContext.Provider value={64}>{page}</HeaderHeightContext.Provider>, {
    route: 'find',
    url: `/find?q=${query}`,
  });
/**
 * The pattern matches the start of the placeholder, because its wording differs between the
 * screens.
 */
const type = async (text: string) => fireEvent.changeText(await screen.findByPlaceholderText(/^Search/), text);

// "pie" is replaced by "pier" before the debounce ends, so the server must see exactly one call,
// for "pier".
test('two letters keep the featured events; a word is asked for once, and leads to all its results', async () => {
  open(<Search />, 'pi');
  await screen.findByText('Kinetic');
  await screen.findByText('Selects');
  await type('pie');
  await type('pier');
  await screen.findByText('Oyster Hour');
  await screen.findByText(/^@pier-nine-supper-club · \d+ Events$/);
  expect(localServer.callsTo(EVENTS)).toEqual([{ searchQuery: 'pier', showPreviousEvents: false }]);

  // Sections stand in the order events, organizations, accounts, so index 1 is the link of the
  // organizations.
  fireEvent.press(screen.getAllByText('View All')[1]);
  await waitFor(() => expect(currentAddress()).toBe('/search/organizations?q=pier'));
});

test.each([
  ['search screen', <Search key="all" />],
  ['page of events', <SearchEvents key="events" />],
])('on the %s, "No results found" is said only of a real answer', async (_, page) => {
  // Events fail until mend is called. The retry then gets a real, empty answer, which brings up
  // "Clear search", and clearing leads back to the featured events.
  const mend = localServer.cutOff(EVENTS);
  open(page, 'qqqq');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('No results found')).toBeNull();
  mend();
  fireEvent.press(screen.getByText('Try again'));
  fireEvent.press(await screen.findByText('Clear search'));
  await screen.findByText('Neon Harbour');
});

// Accounts are cut off while events answer, so the failure has to stay inside its own section and
// leave the event rows in place.
test('a kind that fails says so between those that answered', async () => {
  localServer.cutOff('search.searchForAccounts');
  open(<Search />, 'pier');
  await screen.findByText('Something went wrong');
  await screen.findByText('Oyster Hour');
});

test('a private profile is found without a number of events', async () => {
  open(<Search />, 'petra nowak');
  await screen.findByText('Petra Nowak');
});

// Blanks count towards the minimum length: two letters are too short, three blanks are not, and
// the empty state proves that a search ran.
test('three blanks are a search too', async () => {
  open(<Search />, 'pi');
  await type('   ');
  await screen.findByText('No results found');
});

// Waiting for answered() gives a wrong request time to show up; without it the checks for absence
// could pass too early.
test('a short text on a page of one kind shows neither rows nor an empty state', async () => {
  open(<SearchOrganizations />, 'pi');
  await screen.findByText('Organizers');
  await answered();
  expect(screen.queryByText('No results found')).toBeNull();
  expect(localServer.callsTo('search.searchForOrganizations')).toEqual([]);
});

// The limit is 25 characters: 25 stay whole, while 26 become 25 and three dots. Without truncate,
// the same 26 stay whole, and the empty entry adds no separator.
test('a subtitle leaves out what is missing, and cuts only what may be cut', () => {
  const [fits, long] = ['x'.repeat(25), 'y'.repeat(26)];
  const text = generateSubtitleText([
    {},
    { text: fits, truncate: true },
    { text: long, truncate: true },
    { text: long },
  ]);
  expect(text).toBe(`${fits} · ${long.slice(1)}... · ${long}`);
});
