import { getEventTapToPayState, TapToPayDisabled, TapToPayEnabled, TapToPayNotSetup } from '@/domain/money/payments';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import {
  type GroupRecord,
  getGroupTapToPayState,
  invalid,
  VALID,
  validateEventForTapToPay,
  validateGroupForTapToPay,
} from './validation';

export interface EventSituation {
  groupData?: GroupRecord;
  eventData?: Pick<OrgEvent, 'isTapToPayDisabled' | 'status'>;
  isFetchingGroup?: boolean;
  isFetchingEvent?: boolean;
  isTicketScannerSession?: boolean;
  hasEditGroupSettingsPermission?: boolean;
  hasEditEventSettingsPermission?: boolean;
}

const ASK_THE_OWNER = 'Contact the organization owner or an admin if you think this is in error.';

/** Whether this person may sell at this event's door, or switch that on, and why not. */
export function getTapToPayStateForEvent({
  groupData,
  eventData,
  isFetchingGroup = false,
  isFetchingEvent = false,
  isTicketScannerSession = false,
  hasEditGroupSettingsPermission = false,
  hasEditEventSettingsPermission: mayEditEvent = false,
}: EventSituation) {
  const tapToPayGroupState = getGroupTapToPayState(groupData);
  const tapToPayEventState = getEventTapToPayState(eventData);
  const groupCheck = validateGroupForTapToPay({ groupData, localReaderAvailable: true });
  const check = groupCheck.valid
    ? validateEventForTapToPay({ eventData, groupTapToPayState: tapToPayGroupState })
    : groupCheck;
  const mayEditGroup = hasEditGroupSettingsPermission && !isTicketScannerSession;
  const isFetching = isFetchingGroup || isFetchingEvent;
  const isOn = tapToPayGroupState === TapToPayEnabled && tapToPayEventState === TapToPayEnabled;

  function validate() {
    if (tapToPayGroupState === TapToPayNotSetup) {
      const advice = mayEditGroup ? 'Head to the Organization settings page to set it up.' : ASK_THE_OWNER;
      return invalid('NOT_SETUP', `This feature is not set up for the organization. ${advice}`);
    }
    if (tapToPayGroupState === TapToPayDisabled) {
      const advice = mayEditGroup ? 'Head to the Organization settings page to enable it.' : ASK_THE_OWNER;
      return invalid('NOT_ENABLED', `This feature is not enabled for the organization. ${advice}`);
    }
    if (isOn) return check;
    if (mayEditEvent) return VALID;
    return invalid(
      'NOT_ENABLED',
      'This feature is not enabled for this event. Contact another team member if you think this is in error.',
    );
  }

  return {
    tapToPayEventState,
    tapToPayGroupState,
    merchantName: groupData?.name ?? '',
    merchantStripeAccountId: groupData?.connectId ?? '',
    validationData: validate(),
    renderSlider: !(isOn && check.valid) || (mayEditEvent && !isTicketScannerSession),
    sliderValue: isOn,
    sliderDisabled: tapToPayGroupState !== TapToPayEnabled || !mayEditEvent || !check.valid,
    sliderLoading: isFetching,
    renderBanner: mayEditGroup && !isFetching && tapToPayGroupState === TapToPayNotSetup && groupCheck.valid,
    sellAtTheDoorAvailable: !isFetching && isOn && check.valid && eventData?.status !== 'draft',
  };
}
