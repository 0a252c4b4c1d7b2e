import { DarkTheme, DefaultTheme } from 'expo-router';
import { THEME, type ThemeMode } from './theme';

const colorsOf = ({ background, border, card, destructive, primary, foreground }: (typeof THEME)[ThemeMode]) => ({
  background,
  border,
  card,
  notification: destructive,
  primary,
  text: foreground,
});

/** The navigation layer's theme for each mode. */
export const NAV_THEME = {
  light: { ...DefaultTheme, colors: colorsOf(THEME.light) },
  dark: { ...DarkTheme, colors: colorsOf(THEME.dark) },
};
