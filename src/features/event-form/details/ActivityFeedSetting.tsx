import type { PropsWithChildren } from 'react';
import { useWatch } from 'react-hook-form';
import { EVENT_SETTINGS_UI } from '@/domain/events/organizerTexts';
import { FeatureFlag } from '@/domain/featureFlags';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';
import { EventVisualsDropdownRadioGroup } from './EventVisualsDropdownRadioGroup';

const { EVENT_ACTIVITY, EVENT_ACTIVITY_SOCIAL_FEED: SOCIAL, EVENT_ACTIVITY_UPDATES_ONLY: UPDATES } = EVENT_SETTINGS_UI;

const modes = [
  { value: 'false', label: SOCIAL.LABEL, description: SOCIAL.TOOLTIP },
  { value: 'true', label: UPDATES.LABEL, description: UPDATES.TOOLTIP },
];

export function EventActivityFeedOrganizerFacingFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.EVENT_ACTIVITY_FEED_ORGANIZER_FACING}>{children}</BehindGate>;
}

/** Whether the event has a feed, and who may write in it. */
export function ActivityFeedSetting({ control }: { control: EventVisualsControl }) {
  const isOn = useWatch({ control, name: 'enableEventActivity' });
  return (
    <EventVisualsSwitch.Controlled
      control={control}
      name="enableEventActivity"
      label={EVENT_ACTIVITY.LABEL}
      toolTipText={EVENT_ACTIVITY.TOOLTIP}
    >
      <EventVisualsDropdownRadioGroup.Controlled
        control={control}
        name="activityFeedDisableInteractivity"
        options={modes}
        isExpanded={!!isOn}
        unstyled
      />
    </EventVisualsSwitch.Controlled>
  );
}
