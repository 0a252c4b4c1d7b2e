import { useState } from 'react';
import { EventVisualsCustomSections } from '@/features/event-form/EventVisualsCustomSections';
import { EventVisualsGuestlist } from '@/features/event-form/EventVisualsGuestlist';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { PendingEvent } from './pendingEvent';

type Props = { control: EventVisualsControl; pendingEvent: PendingEvent };

/** What most events do without, until a press shows it. */
export function CreateEventAdvancedSettings({ control, pendingEvent }: Props) {
  const [isShowingAdvancedSettings, setShowingAdvancedSettings] = useState(false);
  return (
    <>
      {isShowingAdvancedSettings && (
        <>
          <CreateEventGuestlistPreview control={control} pendingEvent={pendingEvent} />
          <EventVisualsCustomSections control={control} />
        </>
      )}
      <CreateEventAdvancedSettingsToggle
        isShowingAdvancedSettings={isShowingAdvancedSettings}
        toggleAdvancedSettings={() => setShowingAdvancedSettings(!isShowingAdvancedSettings)}
      />
    </>
  );
}

/** The guest list as it will look once there are guests. */
const CreateEventGuestlistPreview = ({ control, pendingEvent }: Props) => (
  <EventVisualsGuestlist
    control={control}
    event={{ attendingCount: 100, guestlistPreview: pendingEvent.guestlistPreview }}
  />
);

interface ToggleProps {
  isShowingAdvancedSettings: boolean;
  toggleAdvancedSettings: () => void;
}

function CreateEventAdvancedSettingsToggle({ isShowingAdvancedSettings, toggleAdvancedSettings }: ToggleProps) {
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
