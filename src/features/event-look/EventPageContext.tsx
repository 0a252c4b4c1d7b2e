import { useFocusEffect } from 'expo-router';
import { createContext, type PropsWithChildren, useCallback, useContext } from 'react';
import { View } from 'react-native';
import { ScopedTheme, useThemeOverride } from '@/ui/foundation/tokens/ThemeProvider';
import type { EventPagePalette } from './getEventPagePalette';

type EventPageContextValue = {
  palette: EventPagePalette;
  /** Empty while the page shows what its link knows. */
  eventId: string;
  groupId?: string;
  groupName?: string;
};

const EventPageContext = createContext<EventPageContextValue | null>(null);

/** Dresses its children in an event's look, and the app in the event's mode while their screen has the focus. */
export function EventPageContextProvider({ children, ...event }: PropsWithChildren<EventPageContextValue>) {
  const { setOverride } = useThemeOverride();
  const mode = event.palette.lightMode ? 'light' : 'dark';

  useFocusEffect(
    useCallback(() => {
      setOverride(mode);
      return () => setOverride(null);
    }, [mode, setOverride]),
  );

  return (
    <EventPageContext value={event}>
      <ScopedTheme theme={mode}>
        <View style={{ flex: 1 }}>{children}</View>
      </ScopedTheme>
    </EventPageContext>
  );
}

export function useEventPageContext() {
  const event = useContext(EventPageContext);
  if (!event) throw new Error('useEventPagePalette must be used within <EventPageContextProvider/>');
  return event;
}
