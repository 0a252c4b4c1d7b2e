import { useController } from 'react-hook-form';
import { getEventPagePalette, readAccentColor } from '@/features/event-look/getEventPagePalette';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';

/** A colour as a text, or as the colour picker reports it. */
export type ChosenColor = string | { hex: string };

const resolveColor = (color: ChosenColor) => (typeof color === 'string' ? color : color.hex);

interface Options {
  control: EventVisualsControl;
  accentColorFormName?: 'accentColor';
  lightModeFormName?: 'lightmode';
}

/** Changes the look in the form and on the screen together. What is stored is the colour after its adjustment for contrast. */
export function useUpdateEventVisualTheme({
  control,
  accentColorFormName = 'accentColor',
  lightModeFormName = 'lightmode',
}: Options) {
  const { palette, setEventVisualsPalette } = useEventVisualsContext();
  const { field: accent } = useController({ control, name: accentColorFormName });
  const { field: mode } = useController({ control, name: lightModeFormName });

  const applyColor = (color: ChosenColor, lightMode: boolean) => {
    const next = getEventPagePalette({ accentColor: readAccentColor(resolveColor(color)), lightMode });
    accent.onChange(next.accentColor);
    setEventVisualsPalette(next);
    return next;
  };

  return {
    accentColor: accent.value,
    updateAccentColor: (color: ChosenColor) => applyColor(color, palette.lightMode),
    updateAccentColorAndLightMode: (color: ChosenColor, lightMode: boolean) => {
      applyColor(color, lightMode);
      mode.onChange(lightMode);
    },
  };
}
