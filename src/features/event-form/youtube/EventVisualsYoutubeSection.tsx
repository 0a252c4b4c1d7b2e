import { useController } from 'react-hook-form';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPressableIcon } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { askToRemove } from '../sections/askToRemove';
import { EventVisualsYoutubePlayer } from './EventVisualsYoutubePlayer';

export function EventVisualsYoutubeSection({ control }: { control: EventVisualsControl }) {
  const { field } = useController({ control, name: 'youtubeLink' });
  if (!field.value) return null;

  const remove = () => askToRemove('Are you sure you want to remove the YouTube video?', () => field.onChange(null));
  return (
    <EventVisualsSection
      title="YouTube Video"
      rightComponent={<EventVisualsPressableIcon icon="trash" aria-label="Remove the YouTube video" onPress={remove} />}
    >
      <EventVisualsYoutubePlayer youtubeLink={field.value} />
    </EventVisualsSection>
  );
}
