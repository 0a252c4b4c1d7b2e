import { useEffect, useEffectEvent, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { DEFAULT_ACCENT_COLOR } from '@/domain/events/eventDefaults';
import { useGetImageColors } from '@/features/event-data/useGetImageColors';
import { EventVisualsFlyerColorSong } from '@/features/event-form/EventVisualsFlyerColorSong';
import { useUpdateEventVisualTheme } from '@/features/event-form/useUpdateEventVisualTheme';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';

interface Props {
  control: EventVisualsControl;
  openImagePickerModal: () => void;
  isUploadingImage: boolean;
  /** The picture that was chosen last, also while it is on its way. */
  picked?: object;
}

/**
 * A new flyer gives the page its accent, unless another was chosen since. The flyer that the form opened with doesn't:
 * its accent may have been chosen.
 */
export function CreateEventFlyerColorSong({ control, picked, ...flyerArea }: Props) {
  const flyer = useWatch({ control, name: 'flyer' });
  const [coloredBy, setColoredBy] = useState(flyer);
  const { palette } = useEventVisualsContext();
  /** Stays behind once an accent is chosen after the picture. Light and dark mode draw the same one in two shades. */
  const [before, setBefore] = useState({ picked, palette });
  const isSameAccent = () =>
    getEventPagePalette({ ...before.palette, lightMode: palette.lightMode }).accentColor === palette.accentColor;
  if (before.picked !== picked || (before.palette !== palette && isSameAccent())) setBefore({ picked, palette });
  const { updateAccentColor } = useUpdateEventVisualTheme({ control });
  const isNew = !!flyer && flyer !== coloredBy;
  const { data: colors } = useGetImageColors({ imageUrl: flyer ?? '' }, { enabled: isNew });

  const takeColor = useEffectEvent((color = DEFAULT_ACCENT_COLOR) => {
    if (before.palette === palette) setBefore({ picked, palette: updateAccentColor(color) });
    setColoredBy(flyer);
  });
  useEffect(() => {
    if (isNew && colors) takeColor(colors.lightVibrant);
  }, [isNew, colors]);

  return <EventVisualsFlyerColorSong control={control} {...flyerArea} />;
}
