import { useIsFocused } from 'expo-router';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { isValidYoutubeUrl, parseYoutubeVideoId } from '@/domain/links/youtube';
import { YouTubePlayer } from '@/features/event-look/YouTubePlayer';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPressableIcon } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';
import { askToRemove } from '../sections/askToRemove';

export function EventVisualsYoutubeSection({ control }: { control: EventVisualsControl }) {
  const { field } = useController({ control, name: 'youtubeLink' });
  const isInSight = useIsFocused();
  if (!field.value) return null;

  const remove = () => askToRemove('Are you sure you want to remove the YouTube video?', () => field.onChange(null));
  return (
    <EventVisualsSection
      title="YouTube Video"
      rightComponent={<EventVisualsPressableIcon icon="trash" aria-label="Remove the YouTube video" onPress={remove} />}
    >
      <EventVisualsYoutubePlayer youtubeLink={field.value} isInSight={isInSight} />
    </EventVisualsSection>
  );
}

const BORDER = 2;

type PlayerProps = { youtubeLink: string; isInSight?: boolean };

/** The frame stays empty for a link that names no video. */
export function EventVisualsYoutubePlayer({ youtubeLink, isInSight = true }: PlayerProps) {
  const { contrastingGrey } = useEventVisualsContext().palette;
  const height = (useDimensions().width * 9) / 16 - Sizing.XL;
  return (
    <View
      style={{
        height: height + 2 * BORDER,
        borderWidth: BORDER,
        borderColor: contrastingGrey,
        borderRadius: BorderRadius.M,
        overflow: 'hidden',
      }}
    >
      {isValidYoutubeUrl(youtubeLink) && (
        <YouTubePlayer
          videoId={parseYoutubeVideoId(youtubeLink)}
          height={height}
          cornerRadius={0}
          isInSight={isInSight}
        />
      )}
    </View>
  );
}
