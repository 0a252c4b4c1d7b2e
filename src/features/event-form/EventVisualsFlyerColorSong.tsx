import { useController } from 'react-hook-form';
import { View } from 'react-native';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsFlyer } from './flyer/EventVisualsFlyer';
import { EventVisualsSpotifySongDropdown } from './song/EventVisualsSpotifySongDropdown';

interface Props {
  control: EventVisualsControl;
  openImagePickerModal: () => void;
  isUploadingImage?: boolean;
}

/** For all who bind the flyer: React Hook Form keeps the rules of the last one. */
export const FLYER_FIELD = { name: 'flyer', rules: { required: 'Flyer is required' } } as const;

/** The top of the page: the flyer, without which no event can be saved, and the song over it. */
export function EventVisualsFlyerColorSong({ control, ...flyer }: Props) {
  const { field } = useController({ control, ...FLYER_FIELD });
  return (
    // The list of songs may reach over what follows.
    <View style={{ marginHorizontal: Spacing.M, zIndex: 1 }}>
      <EventVisualsFlyer {...flyer} image={field.value}>
        <EventVisualsSpotifySongDropdown control={control} name="song" />
      </EventVisualsFlyer>
    </View>
  );
}
