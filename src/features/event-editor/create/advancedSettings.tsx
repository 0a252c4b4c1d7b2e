import { EventVisualsGuestlist } from '@/features/event-form/EventVisualsGuestlist';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { PendingEvent } from '../pending/useGetPendingEvent';

interface ToggleProps {
  isShowingAdvancedSettings: boolean;
  toggleAdvancedSettings: () => void;
}

export function CreateEventAdvancedSettingsToggle({ isShowingAdvancedSettings, toggleAdvancedSettings }: ToggleProps) {
  const { textPrimary } = useEventVisualsContext().palette;
  return (
    <EventVisualsSection customContainerStyle={{ marginBottom: 50 }}>
      <Pressable
        role="button"
        aria-expanded={isShowingAdvancedSettings}
        onPress={toggleAdvancedSettings}
        style={{ minHeight: 44, justifyContent: 'center' }}
      >
        <Paragraph variants={['small', 'semibold', 'center']} style={{ color: textPrimary }}>
          {isShowingAdvancedSettings ? 'Hide Advanced Settings' : 'Show Advanced Settings'}
        </Paragraph>
      </Pressable>
    </EventVisualsSection>
  );
}

type PreviewProps = { control: EventVisualsControl; pendingEvent: PendingEvent };

/** The guest list as it will look once there are guests. */
export const CreateEventGuestlistPreview = ({ control, pendingEvent }: PreviewProps) => (
  <EventVisualsGuestlist
    control={control}
    event={{ attendingCount: 100, guestlistPreview: pendingEvent.guestlistPreview }}
  />
);
