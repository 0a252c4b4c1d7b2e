import { fireEvent, screen } from '@testing-library/react-native';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../../../test/localServer';
import type { ExploreCardProps } from '../useExploreCard';
import { SaveToggle } from './actions';

test('a second press, before the saved list shows the first, does not save the event again', async () => {
  signInAs('ada');
  const event = { id: sample.event('last-call')._id, liked: true };
  const params = { where: 'Boston', neighborhoods: [] as string[] };
  renderInApp(<SaveToggle card={{ event, params, selectedTab: 'saved' } as unknown as ExploreCardProps} />);
  const bookmark = await screen.findByRole('button', { name: 'Save event' });
  fireEvent.press(bookmark);
  fireEvent.press(bookmark);
  await answered();
  expect(localServer.callsTo('events.toggleEventLike')).toEqual([{ eventId: event.id, liked: false }]);
});
