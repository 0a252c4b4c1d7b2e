import { act, render, renderHook, screen } from '@testing-library/react-native';
import { useTheme } from 'expo-router';
import { Text, useColorScheme } from 'react-native';
import { ThemeProvider, useThemeOverride } from './ThemeProvider';

type Override = ReturnType<typeof useThemeOverride>;

const screens: Record<string, Override> = {};

function Screen({ name }: { name: string }) {
  screens[name] = useThemeOverride();
  return null;
}

function Mode() {
  const { dark, colors } = useTheme();
  return <Text>{`${dark ? 'dark' : 'light'} on ${String(colors.background)}`}</Text>;
}

const draw = () =>
  render(
    <ThemeProvider>
      <Mode />
      <Screen name="event" />
      <Screen name="editor" />
    </ThemeProvider>,
  );

const set = (name: string, mode: Parameters<Override['setOverride']>[0]) => act(() => screens[name].setOverride(mode));

test('a screen that loses focus gives back its own mode, not that of the screen it opened', () => {
  jest.mocked(useColorScheme).mockReturnValue('light'); // the device's, in which a dark header must stay dark
  draw();
  screen.getByText('dark on transparent');
  set('event', 'light');
  screen.getByText('light on transparent');
  set('editor', 'dark');
  set('event', null);
  screen.getByText('dark on transparent');
  set('editor', 'light');
  set('event', null);
  screen.getByText('light on transparent');
  set('editor', null);
  screen.getByText('dark on transparent');
});

test('a sheet that closes leaves the mode of the screen below it', () => {
  draw();
  set('event', 'light');
  set('editor', 'light');
  set('editor', null);
  screen.getByText('light on transparent');
});

test('the override needs its provider', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useThemeOverride)).toThrow('useThemeOverride must be used inside ThemeProvider');
});
