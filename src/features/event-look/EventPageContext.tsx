import { createContext, type PropsWithChildren, useContext } from 'react';
import { View } from 'react-native';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import type { EventPagePalette } from './getEventPagePalette';
import { useThemeWhileFocused } from './useThemeWhileFocused';

type EventPageContextValue = {
  palette: EventPagePalette;
  /** Empty while only the link's preview of the event is known. */
  eventId: string;
  groupId?: string;
  groupName?: string;
};

const EventPageContext = createContext<EventPageContextValue | null>(null);

/** Dresses its children in an event's look, and the app in the event's mode while their screen has the focus. */
export function EventPageContextProvider({ children, ...event }: PropsWithChildren<EventPageContextValue>) {
  const mode = event.palette.lightMode ? 'light' : 'dark';
  useThemeWhileFocused(mode);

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
