import { fireEvent, screen } from '@testing-library/react-native';
import { answered, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../../../test/localServer';
import type { ExploreCardProps } from '../useExploreCard';
import { SaveToggle } from './actions';

jest.mock('@/platform/views/webView', () => ({ WebView: () => null }));

function openBookmark(selectedTab: ExploreCardProps['selectedTab']) {
  const event = { id: sample.event('last-call')._id, liked: selectedTab === 'saved' };
  renderInApp(<SaveToggle card={{ event, selectedTab } as unknown as ExploreCardProps} />);
  return screen.findByRole('button', { name: 'Save event' });
}

test('door staff are asked to sign in with an account', async () => {
  signInWithPin();
  fireEvent.press(await openBookmark('forYou'));
  await screen.findByLabelText('Login or Sign up');
  expect(localServer.callsTo('events.toggleEventLike')).toEqual([]);
});

test('a second press, before the saved list shows the first, does not save the event again', async () => {
  signInAs('ada');
  const bookmark = await openBookmark('saved');
  fireEvent.press(bookmark);
  fireEvent.press(bookmark);
  await answered();
  expect(localServer.callsTo('events.toggleEventLike')).toEqual([
    { eventId: sample.event('last-call')._id, liked: false },
  ]);
});
