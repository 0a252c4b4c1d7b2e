import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import type { TapToPayStateForEvent } from './useDoorSalesAccess';
import type { TapToPayStateForGroup } from './useTapToPayStateForGroup';

/** The switch of an organization, or of one event. */
export function TapToPaySlider(state: TapToPayStateForGroup | TapToPayStateForEvent) {
  const { trackEvent } = useMixpanel();
  if (!state.renderSlider) return null;

  const toggle = (enabled: boolean) => {
    void trackEvent({
      eventName: 'Mobile- Enable In Person Payments - In Person Payments',
      mixpanelEventParams: { enabled, level: 'eventId' in state ? 'event' : 'group' },
    });
    state.onSliderToggle(enabled);
  };

  return (
    <LabeledSwitch
      label="Enable In-Person Payments"
      value={state.sliderValue}
      disabled={state.sliderDisabled}
      loading={state.sliderLoading}
      toolTipText={state.validationData.failureMessage}
      onChange={toggle}
    />
  );
}
