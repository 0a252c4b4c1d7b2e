import { useEffect, useEffectEvent, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { DEFAULT_ACCENT_COLOR } from '@/domain/events/eventDefaults';
import { useGetImageColors } from '@/features/event-data/useGetImageColors';
import { EventVisualsFlyerColorSong } from '@/features/event-form/EventVisualsFlyerColorSong';
import { useUpdateEventVisualTheme } from '@/features/event-form/useUpdateEventVisualTheme';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';

interface Props {
  control: EventVisualsControl;
  openImagePickerModal: () => void;
  isUploadingImage: boolean;
}

/** A new flyer gives the page its accent. The one that the form opened with doesn't: its accent may have been chosen. */
export function CreateEventFlyerColorSong({ control, ...flyerArea }: Props) {
  const flyer = useWatch({ control, name: 'flyer' });
  const [coloredBy, setColoredBy] = useState(flyer);
  const { updateAccentColor } = useUpdateEventVisualTheme({ control });
  const isNew = !!flyer && flyer !== coloredBy;
  const { data: colors } = useGetImageColors({ imageUrl: flyer ?? '' }, { enabled: isNew });

  const takeColor = useEffectEvent((color = DEFAULT_ACCENT_COLOR) => {
    updateAccentColor(color);
    setColoredBy(flyer);
  });
  useEffect(() => {
    if (isNew && colors) takeColor(colors.lightVibrant);
  }, [isNew, colors]);

  return <EventVisualsFlyerColorSong control={control} {...flyerArea} />;
}
