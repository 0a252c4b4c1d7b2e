import { useController } from 'react-hook-form';
import { DUMMY_ATTENDEES } from '@/domain/events/eventConstants';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { EventVisualsPressableEye } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { GuestlistPreview, PreviewTitle } from '@/features/guest-list/GuestlistPreview';

interface Props {
  control: EventVisualsControl;
  event: { attendingCount: number; guestlistPreview?: readonly { avi: string; firstName: string }[] };
}

/** The guest list as the event's page will show it, with the eyes that hide it or its number. */
export function EventVisualsGuestlist({ control, event }: Props) {
  const { palette } = useEventVisualsContext();
  const { guestlistEnabled, onToggleGuestlistEnabled, attendanceDisplayDisabled, onToggleAttendanceDisplay } =
    useFormValues(control);
  const { attendingCount, guests } = event.guestlistPreview?.length
    ? { attendingCount: event.attendingCount, guests: event.guestlistPreview }
    : SAMPLE;

  return (
    <EventVisualsSection
      title="Guestlist"
      isHidden={!guestlistEnabled}
      rightComponent={
        <EventVisualsPressableEye
          aria-label="Show the guestlist"
          eyeIsOpen={guestlistEnabled}
          onPress={onToggleGuestlistEnabled}
        />
      }
    >
      <EventVisualsInputBorder state="active" style={{ flexDirection: 'column', alignItems: 'stretch' }}>
        <GuestlistPreview
          attendingCount={attendingCount}
          attendanceDisplayDisabled={attendanceDisplayDisabled}
          guests={guests.map(({ avi, firstName }, index) => ({
            attendeeAccountId: String(index),
            attendeeAvi: avi,
            attendeeFirstName: firstName,
          }))}
          textColor={palette.textPrimary}
          accentColor={palette.accentColor}
          previewTitle={(title) => (
            <PreviewTitle {...title}>
              {guestlistEnabled && (
                <EventVisualsPressableEye
                  aria-label="Show how many are going"
                  eyeIsOpen={!attendanceDisplayDisabled}
                  onPress={onToggleAttendanceDisplay}
                />
              )}
            </PreviewTitle>
          )}
        />
      </EventVisualsInputBorder>
    </EventVisualsSection>
  );
}

function useFormValues(control: EventVisualsControl) {
  const { field: list } = useController({ control, name: 'guestlistEnabled' });
  const { field: hidesCount } = useController({ control, name: 'attendanceDisplayDisabled' });
  return {
    guestlistEnabled: !!list.value,
    onToggleGuestlistEnabled: () => list.onChange(!list.value),
    attendanceDisplayDisabled: !!hidesCount.value,
    onToggleAttendanceDisplay: () => hidesCount.onChange(!hidesCount.value),
  };
}

/** Guests for an event that nobody attends yet. */
const SAMPLE = { attendingCount: 100, guests: DUMMY_ATTENDEES };
