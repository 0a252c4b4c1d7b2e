import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInApp, signInAs, signInWithPin } from '../../../../test/localServer';
import { useGetAllGroups } from './useGetAllGroups';

function Organizations({ enabled }: { enabled?: boolean }) {
  const { data, fetchStatus } = useGetAllGroups(undefined, { enabled });
  return <Text>{data ? data.groups.map((group) => group.url).join() : fetchStatus}</Text>;
}

test('lists the organizations of an account', async () => {
  signInAs('olivia');
  renderInApp(<Organizations />);
  expect(await screen.findByText(/harbour-nights/)).toBeOnTheScreen();
});

test.each<[string, () => void, boolean | undefined]>([
  ['a visitor', () => {}, true],
  ['door staff', signInWithPin, true],
  ['an account whose screen does not need them', () => signInAs('olivia'), false],
])('never asks for those of %s', async (_, signIn, enabled) => {
  signIn();
  renderInApp(<Organizations enabled={enabled} />);
  expect(await screen.findByText('idle')).toBeOnTheScreen();
});
