/*
 * Runs a small router on the real scope state to check that the shared ids follow navigation.
 * Layouts and pages both hand their own route params to the listener, and a text beside the stack
 * prints what the context then holds, so it can be read on whichever route is open.
 */
import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { useOwnParams } from '../navigation/useOwnParams';
import { useFeatureFlagFocusListener } from './useFeatureFlagFocusListener';
import {
  useVexoFeatureFlagContext,
  useVexoFeatureFlagContextState,
  VexoFeatureFlagContext,
} from './VexoFeatureFlagContext';

function Root() {
  const state = useVexoFeatureFlagContextState();
  return (
    <VexoFeatureFlagContext value={state}>
      <Scope />
      <Stack />
    </VexoFeatureFlagContext>
  );
}

function Scope() {
  const { groupId, eventId } = useVexoFeatureFlagContext();
  return <Text testID="scope">{`${groupId} ${eventId}`}</Text>;
}

function Layout() {
  useFeatureFlagFocusListener(useOwnParams());
  return <Stack />;
}

function Page() {
  useFeatureFlagFocusListener(useOwnParams());
  return null;
}

const expectScope = (scope: string) => expect(screen.getByTestId('scope')).toHaveTextContent(scope);

test('gates follow the innermost screen in focus', async () => {
  renderRouter(
    {
      _layout: Root,
      'home/_layout': Layout,
      'home/index': () => null,
      'groups/[groupId]/_layout': Layout,
      'groups/[groupId]/index': Page,
      'groups/[groupId]/event/[eventId]': Page,
    },
    { initialUrl: '/groups/g1/event/e1' },
  );
  // The group's layout reports for this route as well, yet the page's eventId must be what stands.
  expectScope('g1 e1');
  await act(async () => router.push('/home'));
  // The home route has no ids in its path, and the template text prints each missing one as
  // "undefined".
  expectScope('undefined undefined');
  await act(async () => router.back());
  expectScope('g1 e1');
  await act(async () => router.push('/groups/g1'));
  expectScope('g1 undefined');
});
