import { router, Stack, Tabs, useIsFocused } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Controller, useForm } from 'react-hook-form';
import { Text, TextInput } from 'react-native';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { setAuth } from '@/services/session/session';
import { useKeptForm } from './useKeptTyping';

const signInAs = (userId: string) => setAuth({ type: 'account', userId, token: '' });

let stored = '';

function Page() {
  const form = useForm({ defaultValues: { text: stored } });
  useKeptForm(`text of ${useOwnParams().page}`, form);
  return (
    <Controller
      control={form.control}
      name="text"
      render={({ field }) => <TextInput aria-label="Text" value={field.value} onChangeText={field.onChange} />}
    />
  );
}

const routes = {
  _layout: () => <Tabs />,
  index: () => <Text>Another tab</Text>,
  // As the organizer's tab, it is drawn only while it is selected.
  'org/_layout': () => useIsFocused() && <Stack />,
  'org/index': () => <Text>Home</Text>,
  'org/[page]': Page,
};

const go = (address: '/' | '/org' | `/org/${string}`) => act(async () => router.navigate(address));
const lookAtAnotherTab = () => go('/');

test.each([
  ['is there again after a look at another tab', 'Typed', 'one', lookAtAnotherTab],
  ['is gone after a step back', 'Stored', 'one', () => act(async () => router.back())],
  [
    'is gone after a step back from its second visit',
    'Stored',
    'one',
    async () => {
      await lookAtAnotherTab();
      await go('/org');
      await go('/org/one');
      await act(async () => router.back());
    },
  ],
  ['is for its own page', 'Stored', 'another', lookAtAnotherTab],
  [
    'is for who has typed it',
    'Stored',
    'one',
    async () => {
      await lookAtAnotherTab();
      signInAs('ben');
    },
  ],
  [
    'gives way to what was stored since',
    'Newer',
    'one',
    async () => {
      await lookAtAnotherTab();
      stored = 'Newer';
    },
  ],
])('what was typed %s', async (_, shown, page, leave) => {
  stored = 'Stored';
  signInAs('ada');
  renderRouter(routes, { initialUrl: '/org' });
  await go('/org/one');
  fireEvent.changeText(screen.getByLabelText('Text'), 'Typed');
  await leave();
  await go('/org');
  await go(`/org/${page}`);
  expect(screen.getByLabelText('Text')).toHaveDisplayValue(shown);
  await act(async () => router.back());
});
