import { render } from '@testing-library/react-native';
import { useState } from 'react';
import { type TabBarOverrides, TabBarSettingsContext } from '@/ui/foundation/layout/TabBarSettings';
import { useOverrideTabBar } from './useOverrideTabBar';

let overrides: TabBarOverrides;
const pressed = jest.fn();

function Screen({ name }: { name: string }) {
  useOverrideTabBar({ route: '(orgTab)', onPress: () => pressed(name) });
  return null;
}

function Tab({ stack }: { stack: string[] }) {
  const [onPressOverrides, setOnPressOverrides] = useState<TabBarOverrides>({});
  overrides = onPressOverrides;
  return (
    <TabBarSettingsContext value={{ height: 0, onPressOverrides, setOnPressOverrides }}>
      {stack.map((name) => (
        <Screen key={name} name={name} />
      ))}
    </TabBarSettingsContext>
  );
}

beforeEach(() => pressed.mockClear());

test('a screen outside the tabs takes no press', () => {
  const app = (stack: string[]) => (
    <>
      <Tab stack={stack} />
      <Screen name="outside" />
    </>
  );
  const { rerender } = render(app(['home']));
  rerender(app(['home', 'intro']));
  rerender(app(['home']));
  overrides['(orgTab)']?.();
  expect(pressed.mock.calls.flat()).toEqual(['home']);
});

test('the press on a tab belongs to the latest screen that is still open', () => {
  const { rerender } = render(<Tab stack={[]} />);
  for (const stack of [['home'], ['home', 'intro'], ['home'], ['home', 'other'], ['other'], []]) {
    rerender(<Tab stack={stack} />);
    overrides['(orgTab)']?.();
  }
  expect(pressed.mock.calls.flat()).toEqual(['home', 'intro', 'home', 'other', 'other']);
});
