import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { SHARECUT_KEY } from '@/domain/links/referrals';
import { share } from '@/platform/other-apps/share';
import { happened } from '@/services/api/happened';
import { queryClient } from '@/services/api/trpc';
import { VexoSecureStore } from '@/services/session/secureStore';
import { setAuth } from '@/services/session/session';
import { ticketTypesOf } from '../../../server/world/events/ticketTypes';
import {
  answered,
  currentAddress,
  gone,
  localServer,
  renderInApp,
  sample,
  signInAs,
  signInWithPin,
} from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { EventPage } from './EventPage';

jest.mock('@/platform/other-apps/share', () => ({ share: jest.fn(async () => ({ action: 'sharedAction' })) }));
jest.mock('@/platform/views/webView', () => ({ WebView: () => null }));

const open = (address: string) => renderInApp(<EventPage />, { route: 'e/[url]', url: `/e/${address}` });

const preview = (details: object) =>
  `?preRenderedEventDetails=${encodeURIComponent(
    JSON.stringify({
      name: 'What the card said',
      flyer: 'http://127.0.0.1:4000/pictures/posters/neon-harbour/1080x1350.jpg',
      timezone: 'America/New_York',
      startUtc: '2030-01-05T02:00:00Z',
      endUtc: '2030-01-05T07:00:00Z',
      groupName: 'Harbour Nights',
      ...details,
    }),
  )}`;

/** Waits until every section is drawn with what it asked for. */
async function settled() {
  await screen.findByRole('button', { name: 'Contact' });
  await answered();
}

beforeEach(() => signInAs('ben'));

const tryPassword = (password: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('Enter Password'), password);
  fireEvent.press(screen.getByRole('button', { name: 'Unlock event' }));
};

it('opens a locked event with its password, whatever became of earlier tries', async () => {
  open('secret-garden');
  expect(await screen.findByRole('button', { name: 'Unlock event' })).toBeDisabled();

  tryPassword('sesame');
  await screen.findByText('Incorrect password');
  localServer.breakNetwork();
  tryPassword('moonflower');
  await screen.findByText('Something went wrong. Try again.');
  localServer.mendNetwork();
  tryPassword('moonflower');
  await screen.findByText('Glasshouse No. 9');
  await settled();
});

it('takes nothing along when a link changes it into the page of another event', async () => {
  Object.assign(sample.event('paper-lanterns'), { passwordEnabled: true, password: 'paper' });
  open('secret-garden');
  await screen.findByRole('button', { name: 'Unlock event' });
  tryPassword('sesame');
  await screen.findByText('Incorrect password');

  act(() => router.setParams({ url: 'paper-lanterns' }));
  await screen.findByText('Paper Lanterns');
  expect(screen.queryByText('Incorrect password')).toBeNull();
  expect(screen.getByPlaceholderText('Enter Password')).toHaveProp('value', '');
});

it.each([
  ['a colour that is none and a zone that nobody knows', { accentColor: 'blurple', timezone: 'Mars/Base' }],
  ['a good preview', {}],
])('shows what the link tells, and then the event: %s', async (_, details) => {
  const showEvent = localServer.hold('events.getEventByUrl');
  open(`paper-lanterns${preview(details)}`);
  await screen.findByText('What the card said');
  expect(screen.queryByText('Details')).toBeNull();
  fireEvent(screen.getByRole('button', { name: 'Share' }), 'pressIn');
  expect(share).toHaveBeenLastCalledWith({ url: expect.stringMatching(/\/e\/paper-lanterns$/) });
  showEvent();
  await screen.findByText('Paper Lanterns');
  await screen.findByText('Details');
  await settled();
});

it('offers to try again when no answer comes', async () => {
  const mend = localServer.cutOff('events.getEventByUrl');
  open('paper-lanterns');
  const retry = await screen.findByRole('button', { name: 'Retry' });
  mend();
  fireEvent.press(retry);
  await screen.findByText('Paper Lanterns');
  await settled();
});

it('asks for the tickets again when their list did not come', async () => {
  const mend = localServer.cutOff('events.getEventTickets');
  open('paper-lanterns');
  const retry = await screen.findByRole('button', { name: /Try again/ });
  await screen.findByText('View guestlist');
  mend();
  fireEvent.press(retry);
  await screen.findByRole('button', { name: 'RSVP' });
  await settled();
});

it('keeps the tickets on screen when a ticket password gets no answer, and takes it at the next try', async () => {
  open('back-room');
  const field = await screen.findByPlaceholderText('Enter password to unlock tickets');
  await settled();

  localServer.breakNetwork();
  fireEvent.changeText(field, 'backstage');
  fireEvent(field, 'submitEditing');
  await settled();
  screen.getByRole('button', { name: 'This event is sold out' });

  localServer.mendNetwork();
  fireEvent(screen.getByDisplayValue('backstage'), 'submitEditing');
  await screen.findAllByRole('button', { name: /^Increase/ });
  await settled();
});

it('judges each try of a ticket password once, and forgets the wrong one with the right one', async () => {
  open('back-room');
  const field = await screen.findByPlaceholderText('Enter password to unlock tickets');
  const submit = (password: string) => {
    fireEvent.changeText(field, password);
    fireEvent(field, 'submitEditing');
  };
  submit('wrong');
  await screen.findByText('Invalid password');
  await gone('Invalid password');
  await act(() => happened('ticketsOnSaleChanged'));
  await settled();
  expect(screen.queryByText('Invalid password')).toBeNull();

  submit('wrong');
  await screen.findByText('Invalid password');
  submit('backstage');
  await gone('Invalid password');
  await settled();
});

it('opens the list of tickets from the Sharecut card also when all are sold out', async () => {
  for (const ticket of ticketTypesOf(localServer.world, sample.event('neon-harbour')._id)) ticket.quantityAvailable = 0;
  open('neon-harbour');
  expect(await screen.findByRole('button', { name: 'This event is sold out' })).toBeDisabled();
  await settled();
  fireEvent.press(screen.getByRole('button', { name: 'Get Tickets' }));
  expect((await screen.findAllByText('Sold Out')).length).toBeGreaterThan(1);
});

it('makes a link for somebody who came by a Sharecut playlist, and shows it on their profile', async () => {
  await VexoSecureStore.setItem(SHARECUT_KEY, 'sc-picks');
  open('neon-harbour');
  await settled();
  const create = await screen.findByRole('button', { name: 'Create your link' });
  act(() => {
    fireEvent.press(create);
    fireEvent.press(create); // a second press, before the button shows that it is busy
  });
  await waitFor(() => expect(currentAddress()).toMatch(/^\/p\/id/));
  expect(localServer.callsTo('sharecuts.generateAffiliation')).toHaveLength(1);
});

it('says the new date to who comes back after a while, also above the tickets', async () => {
  const event = sample.event('neon-harbour');
  const moveTo = (day: string) =>
    Object.assign(event, { startUtc: `2030-06-${day}T18:00:00Z`, endUtc: `2030-06-${day}T22:00:00Z` });
  moveTo('15');
  open('neon-harbour');
  fireEvent.press(await screen.findByRole('button', { name: /^Buy tickets/ }));
  await screen.findByRole('button', { name: 'Increase General' });
  await answered();
  const shown = (day: RegExp) => screen.getAllByText(day).length;
  expect(shown(/Jun 15/)).toBe(2);

  moveTo('16');
  comeBackAfter(4);
  await answered();
  expect(shown(/Jun 15/)).toBe(2);

  const mend = localServer.cutOff('events.getEventByUrl');
  comeBackAfter(6);
  await answered();
  expect(shown(/Jun 15/)).toBe(2);

  mend();
  ticketTypesOf(localServer.world, event._id)[0].name = 'Standing';
  comeBackAfter(6);
  await answered();
  expect(shown(/Jun 16/)).toBe(2);
  screen.getByRole('button', { name: 'Increase Standing' });
});

it('explains waitlists only once the sheet with the tickets has closed', async () => {
  const tour = 'Sold out is not the end';
  Object.assign(localServer.world.switches.dynamicConfigs.waitlist_attendee_feature_walkthrough, { show: true });
  open('neon-harbour?isOnEventPage=true');
  fireEvent.press(await screen.findByRole('button', { name: /^Buy tickets/ }));
  const close = await screen.findByText('Close');
  const waitlistMetadata = { enabled: true, minsToAcceptOffer: 30 };
  Object.assign(sample.ticket('neon-harbour', 'General'), { quantityAvailable: 0, waitlistMetadata });
  await act(() => happened('ordersChanged'));
  await answered();
  expect(screen.queryByText(tour)).toBeNull();
  fireEvent.press(close);
  await screen.findByText(tour);
});

it('tells that an event does not exist', async () => {
  open('nothing');
  await screen.findByText("Uhh... we couldn't find that event");
});

it('saves an event, and leaves it so when taking it back fails', async () => {
  open('paper-lanterns');
  await settled();
  const bookmark = () => screen.getByRole('button', { name: 'Save event' });
  const isSaved = () => bookmark().props['aria-pressed'];

  fireEvent.press(bookmark());
  await waitFor(() => expect(isSaved()).toBe(true));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  localServer.breakNetwork();
  fireEvent.press(bookmark());
  await screen.findByText('Failed to save event');
  expect(isSaved()).toBe(true);

  await act(() => queryClient.refetchQueries());
  await settled();
  screen.getByText('Paper Lanterns'); // a page in use outlives the network
});

it('asks door staff who save an event to sign in with an account', async () => {
  signInWithPin();
  open('paper-lanterns');
  await settled();
  fireEvent.press(screen.getByRole('button', { name: 'Save event' }));
  await screen.findByLabelText('Login or Sign up');
  expect(localServer.callsTo('events.toggleEventLike')).toEqual([]);
});

it.each([
  ['ada', 1],
  ['ben', 0],
])('counts an offer down for its owner alone: %s', async (username, countdowns) => {
  const offered = sample.waitlistEntry('ada offered');
  signInAs(username);
  open(`velvet-hour?waitlistEntryId=${offered._id}`);
  await screen.findByText('Velvet Hour');
  await settled();
  expect(screen.queryAllByText(/^\d+ : \d\d$/)).toHaveLength(countdowns);
});

it('sells nothing to who has an offer that did not come', async () => {
  signInAs('ada');
  const mend = localServer.cutOff('waitlist.getWaitlistEntryById');
  open(`velvet-hour?waitlistEntryId=${sample.waitlistEntry('ada offered')._id}&isOnEventPage=true`);
  const retry = await screen.findByRole('button', { name: "Couldn't load your offer. Try again" });
  mend();
  fireEvent.press(retry);
  await screen.findByRole('button', { name: 'View Offer' });
});

it('sells an offer until the server says that it has run out, whatever the clock of the phone says', async () => {
  signInAs('ada');
  const entry = sample.waitlistEntry('ada offered');
  const endIn = (seconds: number) =>
    Object.assign(entry.offer ?? {}, { expiresAt: new Date(Date.now() + seconds * 1000).toISOString() });
  const openOffer = () => open(`velvet-hour?waitlistEntryId=${entry._id}&isOnEventPage=true`);
  const press = async () => fireEvent.press(await screen.findByRole('button', { name: 'View Offer' }));

  endIn(2.5);
  openOffer();
  await screen.findByRole('button', { name: 'View Offer' });
  entry.status = 'offered-expired';
  await screen.findByText('Your offer has run out', {}, { timeout: 4000 });
  screen.unmount();

  entry.status = 'offered';
  openOffer();
  await screen.findByText("You're off the waitlist!");
  await answered();
  entry.status = 'offered-expired';
  await press();
  await screen.findByText('Your offer has run out');
  screen.unmount();

  entry.status = 'offered';
  endIn(-60); // the server still sells for two minutes
  openOffer();
  await press();
  await screen.findByRole('button', { name: 'Purchase ticket' });
});

it.each(['cartId', 'waitlistEntryId'])('stays open for a visitor whose address has a %s in it', async (parameter) => {
  jest.spyOn(console, 'warn').mockImplementation(); // no account to count the visit for
  setAuth(null);
  open(`neon-harbour?${parameter}=65b8d18000000000000000aa&isOnEventPage=true`);
  await screen.findByRole('button', { name: /^Buy tickets/ });
  await settled();
  expect(currentAddress()).toMatch('/e/neon-harbour');
});

it('invites to talk also where the last post fails to load', async () => {
  localServer.refuse('stream.getMostRecentOrganizerActivity', 'No.');
  signInAs('ada');
  open('neon-harbour');
  fireEvent.press(await screen.findByText('Start the conversation'));
  await waitFor(() => expect(currentAddress()).toBe('/e/neon-harbour/activity-feed?openCommentModal=true'));
});

it.each([
  ['event_activity_feed', 'neon-harbour', 'View event activity'],
  ['multisessionevents_public', 'tuesday-jazz', 'Part of a series'],
])('follows the gate %s', async (gate, url, text) => {
  signInAs('ada');
  open(url);
  await screen.findByText(text);
  await answered();
  screen.unmount();

  localServer.world.switches.gates[gate] = false;
  open(url);
  await settled();
  expect(screen.queryAllByText(text).length).toBe(0);
});

it.each([
  [
    'a sale that is over',
    'neon-harbour',
    'SHARECUT',
    () => {
      sample.event('neon-harbour').endUtc = '2020-01-01T00:00:00Z';
    },
  ],
  [
    'the series of a draft',
    'tuesday-jazz',
    'More Dates',
    () => {
      for (const series of localServer.world.series.values()) series.status = 'draft';
    },
  ],
  [
    'a talk in which nobody may write',
    'neon-harbour',
    'Start the conversation',
    () => {
      sample.event('neon-harbour').activityFeedDisableInteractivity = true;
    },
  ],
])('invites nobody to %s', async (_, url, invitation, change) => {
  localServer.world.feeds.clear();
  signInAs('ada');
  open(url);
  await screen.findByText(invitation);
  await answered();
  screen.unmount();

  queryClient.clear();
  change();
  open(url);
  await settled();
  expect(screen.queryAllByText(invitation).length).toBe(0);
});
