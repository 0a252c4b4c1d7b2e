import { createContext, type PropsWithChildren, useContext } from 'react';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useThemeWhileFocused } from '@/features/event-look/useThemeWhileFocused';

interface EventVisualsContextValue {
  palette: EventPagePalette;
}

const EventVisualsContext = createContext<EventVisualsContextValue | null>(null);

/** Dresses the controls of an editor in the look of what is edited, and the app in its mode. */
export function EventVisualsContextProvider({ children, ...visuals }: PropsWithChildren<EventVisualsContextValue>) {
  useThemeWhileFocused(visuals.palette.lightMode ? 'light' : 'dark');
  return <EventVisualsContext value={visuals}>{children}</EventVisualsContext>;
}

export function useEventVisualsContext() {
  const visuals = useContext(EventVisualsContext);
  if (!visuals) throw new Error('useEventVisualsPalette must be used within <EventVisualsContextProvider/>');
  return visuals;
}
