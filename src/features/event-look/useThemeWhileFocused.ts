import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useThemeOverride } from '@/ui/foundation/tokens/ThemeProvider';
import type { ThemeMode } from '@/ui/foundation/tokens/theme';

/** Gives the app this mode for as long as the calling screen has the focus. */
export function useThemeWhileFocused(mode: ThemeMode) {
  const { setOverride } = useThemeOverride();
  useFocusEffect(
    useCallback(() => {
      setOverride(mode);
      return () => setOverride(null);
    }, [mode, setOverride]),
  );
}
