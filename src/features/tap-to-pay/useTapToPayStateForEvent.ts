import { useNavigateToTapToPaySettings } from '@/shell/navigation/go/organizer';
import { type EventSituation, getTapToPayStateForEvent } from './getTapToPayStateForEvent';
import { useToggleEventTapToPayAbility } from './useToggleEventTapToPayAbility';

export type TapToPayStateForEvent = ReturnType<typeof useTapToPayStateForEvent>;

/** In-Person Payments for one event: its switch, its set-up banner, and whether tickets can be sold. */
export function useTapToPayStateForEvent({
  groupId,
  eventId,
  eventData,
  ...situation
}: EventSituation & { groupId: string; eventId: string }) {
  const { toggle, wish } = useToggleEventTapToPayAbility();
  const onSetupBannerPressed = useNavigateToTapToPaySettings({ groupId, openSetupSheet: true });
  return {
    groupId,
    eventId,
    ...getTapToPayStateForEvent({
      ...situation,
      eventData: eventData && wish !== undefined ? { ...eventData, isTapToPayDisabled: !wish } : eventData,
    }),
    onSliderToggle: (enabled: boolean) => toggle({ eventId, enabled }),
    onSetupBannerPressed,
  };
}
