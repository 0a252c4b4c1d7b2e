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

/** The top of the page: the flyer, without which no event can be saved, and the song over it. */
export function EventVisualsFlyerColorSong({ control, ...flyer }: Props) {
  const { field } = useController({ control, name: 'flyer', rules: { required: 'Flyer is required' } });
  return (
    <View style={{ marginHorizontal: Spacing.M }}>
      <EventVisualsFlyer {...flyer} image={field.value}>
        <EventVisualsSpotifySongDropdown control={control} name="song" />
      </EventVisualsFlyer>
    </View>
  );
}
