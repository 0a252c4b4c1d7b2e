import { createContext, type PropsWithChildren, useContext } from 'react';
import type { CustomEventPageFont } from '@/domain/events/titleFonts';
import { type EventPagePalette, getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useThemeWhileFocused } from '@/features/event-look/useThemeWhileFocused';

interface EventVisualsContextValue {
  palette: EventPagePalette;
  setEventVisualsPalette: (palette: EventPagePalette) => void;
  /** The font of the event's title. */
  fontFamily?: CustomEventPageFont;
  setFontFamily: (font: CustomEventPageFont) => void;
  /** Lets controls with a drag of their own keep the page still under it. */
  setScrollEnabled: (isEnabled: boolean) => void;
}

/** A sheet hands the editor's value on through this: a provider of its own would reset the app's mode when it closes. */
export const EventVisualsContext = createContext<EventVisualsContextValue | null>(null);
const EventVisualsPaletteOverrideContext = createContext<EventVisualsContextValue | null>(null);

const ignore = () => {};
const FIXED_LOOK = { setEventVisualsPalette: ignore, setFontFamily: ignore, setScrollEnabled: ignore };

type ProviderProps = PropsWithChildren<Partial<EventVisualsContextValue> & { palette: EventPagePalette }>;

/** Dresses the controls of an editor in the look of what is edited, and the app in its mode. */
export function EventVisualsContextProvider({ children, ...visuals }: ProviderProps) {
  useThemeWhileFocused(visuals.palette.lightMode ? 'light' : 'dark');
  return <EventVisualsContext value={{ ...FIXED_LOOK, ...visuals }}>{children}</EventVisualsContext>;
}

const refuse = (setter: string) => () => {
  throw new Error(`${setter} cannot be used inside EventVisualsPaletteOverrideProvider `);
};

type OverrideProps = PropsWithChildren<{ accentColor: string; lightMode?: boolean }>;

/** One look whatever the event's colours are, for the controls in a sheet. */
export function EventVisualsPaletteOverrideProvider({ children, accentColor, lightMode = false }: OverrideProps) {
  const visuals = {
    palette: getEventPagePalette({ lightMode, accentColor }),
    setEventVisualsPalette: refuse('setEventVisualsPalette'),
    setFontFamily: refuse('setFontFamily'),
    setScrollEnabled: refuse('setScrollEnabled'),
  };
  return <EventVisualsPaletteOverrideContext value={visuals}>{children}</EventVisualsPaletteOverrideContext>;
}

export function useEventVisualsContext() {
  const override = useContext(EventVisualsPaletteOverrideContext);
  const editor = useContext(EventVisualsContext);
  const visuals = override ?? editor;
  if (!visuals) throw new Error('useEventVisualsPalette must be used within <EventVisualsContextProvider/>');
  return visuals;
}
