import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  answered,
  currentAddress,
  localServer,
  renderInApp,
  sample,
  signInAs,
  signInWithPin,
} from '../../../test/localServer';
import { AccountProfile } from './AccountProfile';
import { AccountProfilePage } from './AccountProfilePage';
import { GroupProfilePage } from './GroupProfilePage';
import { ProfileWrapper } from './ProfileWrapper';

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const openPerson = (name: string) =>
  renderInApp(<AccountProfilePage />, { route: 'p/[identifier]', url: `/p/${name}` });
const openGroup = (name: string) => renderInApp(<GroupProfilePage />, { route: 'g/[identifier]', url: `/g/${name}` });

describe("a person's profile", () => {
  test.each([
    // whose, what it shows, what it doesn't
    ['vera', [/and 3 other mutual contacts/, "Vera's Next Event", 'Get Tickets', 'Following'], ['Edit Profile']],
    ['petra', ['This profile is private.'], ['Follow', 'views', /last song/, /Next Event/]],
    ['henry', ['Follow', 'views'], ['This profile is private.', /public events/]],
    ['ben', ["Ben hasn't attended any public events"], [/mutual/]],
    ['ada', ['1.5K', 'Your Next Event', 'View Event', 'Edit Profile', 'Sharecut'], ['Follow', /Only you can see/]],
    ['xenia', ['Uh oh, this account does not exist'], [/Pappas/]],
  ])('%s, as Ada sees it', async (name, shown, hidden) => {
    signInAs('ada');
    openPerson(name);
    for (const text of shown) expect(await screen.findByText(text)).toBeOnTheScreen();
    await answered();
    for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
  });

  test.each([
    ['Ben', () => signInAs('ben'), 1],
    ['its owner', () => signInAs('vera'), 0],
    ['door staff', () => signInWithPin(), 0],
    ['a visitor', () => {}, 0],
  ])('is counted as viewed by %s: %d', async (_, signIn, views) => {
    signIn();
    openPerson('vera');
    await screen.findByText('Vera Castell');
    await answered();
    expect(localServer.callsTo('accounts.addProfileView')).toHaveLength(views);
  });

  it('tells a private owner what others see, and leads to their followers', async () => {
    signInAs('petra');
    renderInApp(
      <ProfileWrapper>
        <AccountProfile />
      </ProfileWrapper>,
    );
    await screen.findByText("Only you can see events you've attended");
    await press(/^followers/);
    expect(currentAddress()).toMatch('/account/social/followers');
  });

  it('follows at once, asks before it unfollows, and keeps its state when that fails', async () => {
    signInAs('ben');
    openPerson('vera');
    // The answer may hold nothing.
    localServer.intercept('social.account.followAccount', (answer) =>
      answer().then(() => Response.json({ result: {} })),
    );
    await press('Follow');
    await press('Following');
    await screen.findByText('Unfollowing Vera');
    localServer.refuse('social.account.unfollowAccount', 'Not now.');
    await press('Unfollow');
    await screen.findByText('Failed to unfollow Vera');
    expect(screen.getByRole('button', { name: 'Following' })).toBeVisible();
    expect(localServer.callsTo('accounts.getAccountPublicProfile')).toHaveLength(1);
  });

  it('never passes a failed load off as a person without events', async () => {
    const mendProfile = localServer.cutOff('accounts.getAccountPublicProfile');
    const mendEvents = localServer.cutOff('accounts.getAccountProfilePreviousEvents');
    openPerson('vera');
    await screen.findByText('Something went wrong');
    mendProfile();
    await press('Retry');
    await screen.findByText('Vera Castell');
    await screen.findByText('Something went wrong');
    mendEvents();
    await press('Retry');
    const { events } = await localServer
      .as()
      .accounts.getAccountProfilePreviousEvents.query({ username: 'vera', limit: 1 });
    await press(events[0].name);
    expect(currentAddress()).toMatch(`/e/${events[0].url}?`);
  });
});

describe("an organization's profile", () => {
  it('remembers a follow when it is opened again, and ends its texts with the unfollow', async () => {
    signInAs('ben');
    const groupId = sample.group('harbour-nights')._id;
    await localServer.as('ben').optIns.createGroupOptIn.mutate({ groupId, smsOptIn: true });
    openGroup('harbour-nights');
    await press('Follow');
    await screen.findByRole('button', { name: 'Following' });

    screen.unmount();
    openGroup('harbour-nights');
    await press('Following');
    expect(localServer.callsTo('groups.getGroupProfile')).toHaveLength(1);
    await press('Unfollow');
    await screen.findByRole('button', { name: 'Follow' });
    await answered();
    expect(localServer.callsTo('optIns.updateGroupOptIn')).toMatchObject([{ optIns: { smsOptIn: 'no-application' } }]);
  });

  it('offers no link that could run a script', async () => {
    sample.group('harbour-nights').website = 'javascript://example.com/%0Aalert(1)';
    openGroup('harbour-nights');
    await screen.findByText('attendees');
    expect(screen.queryByRole('link', { name: /javascript|example\.com/ })).toBeNull();
  });

  it('says when there is none', async () => {
    openGroup('nobody');
    expect(await screen.findByText('Uh oh, this group does not exist')).toBeVisible();
  });
});

test.each([
  ['a person', () => openPerson('vera'), 'accounts.getAccountPublicProfile', 'social.account.followAccount'],
  ['an organization', () => openGroup('harbour-nights'), 'groups.getGroupProfile', 'social.account.followGroup'],
])('the follow of %s shows with its answer, and outlasts a profile from before it', async (_, open, read, write) => {
  open();
  await screen.findByRole('button', { name: 'Follow' });
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const hasAnswered = jest.fn();
  localServer.intercept(read, async (answer) => {
    const early = await answer();
    hasAnswered();
    await released;
    return early;
  });
  act(() => signInAs('ben'));
  await waitFor(() => expect(hasAnswered).toHaveBeenCalled());

  const answerFollow = localServer.hold(write);
  await press('Follow');
  await waitFor(() => expect(localServer.callsTo(write)).toHaveLength(1));
  expect(screen.getByRole('button', { name: 'Follow' })).toBeVisible();
  answerFollow();
  await screen.findByRole('button', { name: 'Following' });
  release();
  await answered();
  expect(screen.getByRole('button', { name: 'Following' })).toBeVisible();
  expect(localServer.callsTo(read)).toHaveLength(2);
});
