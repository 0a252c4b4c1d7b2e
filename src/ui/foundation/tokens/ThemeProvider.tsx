import '../overlays/spaceKey';
import { PortalHost } from '@rn-primitives/portal';
import { ThemeProvider as NavigationThemeProvider } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { View } from 'react-native';
import { ScopedTheme } from 'uniwind';
import { NAV_THEME } from './navTheme';
import type { ThemeMode } from './theme';

export { ScopedTheme };

type Override = { by: symbol; mode: ThemeMode };
type SetOverride = (by: symbol, mode: ThemeMode | null) => void;

const ThemeOverrideContext = createContext<SetOverride | null>(null);

/**
 * The class names below it are dark, unless a nearer `ScopedTheme` is light. The app's mode moves only the navigation
 * theme and the status bar. A device's light mode moves nothing: the screens have no light look.
 */
export function ThemeProvider({ children, defaultMode = 'dark' }: PropsWithChildren<{ defaultMode?: ThemeMode }>) {
  const [overrides, setOverrides] = useState<Override[]>([]);
  const mode = overrides.at(-1)?.mode ?? defaultMode;
  const theme = NAV_THEME[mode];

  // Each caller has an entry of its own: a screen clears its mode only after the next one has set another, and when a
  // sheet closes, the mode of the screen below it is back.
  const [change] = useState((): SetOverride => {
    return (by, mode) =>
      setOverrides((current) => [...current.filter((other) => other.by !== by), ...(mode ? [{ by, mode }] : [])]);
  });

  return (
    <ThemeOverrideContext value={change}>
      <ScopedTheme theme="dark">
        <View style={{ flex: 1 }}>
          <NavigationThemeProvider value={{ ...theme, colors: { ...theme.colors, background: 'transparent' } }}>
            <StatusBar style={mode === 'dark' ? 'light' : 'dark'} />
            {children}
            <PortalHost />
          </NavigationThemeProvider>
        </View>
      </ScopedTheme>
    </ThemeOverrideContext>
  );
}

/** `setOverride` gives the app a mode while a screen is focused; null gives back what this caller set. */
export function useThemeOverride() {
  const change = useContext(ThemeOverrideContext);
  if (!change) throw new Error('useThemeOverride must be used inside ThemeProvider');
  const [override] = useState(() => {
    const self = Symbol();
    return { setOverride: (mode: ThemeMode | null) => change(self, mode) };
  });
  return override;
}
