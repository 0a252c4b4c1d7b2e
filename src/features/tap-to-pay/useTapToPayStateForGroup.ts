import { useState } from 'react';
import { TapToPayDisabled, TapToPayEnabled, TapToPayNotSetup } from '@/domain/money/payments';
import { useUpdateGroupTapToPayState } from './useUpdateGroupTapToPayState';
import { type GroupRecord, getGroupTapToPayState, validateGroupForTapToPay } from './validation';

export type TapToPayStateForGroup = ReturnType<typeof useTapToPayStateForGroup>;

interface Options {
  groupId: string;
  groupData?: GroupRecord;
  isFetchingGroup: boolean;
  onTapToPaySetupBegin: () => void;
  onTapToPaySetupComplete: () => void;
}

/** In-Person Payments for a whole organization: its switch, and its first set-up. */
export function useTapToPayStateForGroup({
  groupId,
  groupData: heldGroup,
  isFetchingGroup,
  onTapToPaySetupBegin,
  onTapToPaySetupComplete,
}: Options) {
  const [localReaderAvailable, setLocalReaderAvailable] = useState<boolean>();
  const { mutate: update, wish } = useUpdateGroupTapToPayState();
  const groupData = heldGroup && wish ? { ...heldGroup, tapToPayState: wish } : heldGroup;
  const tapToPayGroupState = getGroupTapToPayState(groupData);
  const validationData = validateGroupForTapToPay({ groupData, localReaderAvailable });
  const needsSetup = tapToPayGroupState === TapToPayNotSetup;

  return {
    groupId,
    tapToPayGroupState,
    validationData,
    merchantName: groupData?.name ?? '',
    merchantStripeAccountId: groupData?.connectId ?? '',
    renderSlider: true,
    sliderValue: tapToPayGroupState === TapToPayEnabled && validationData.valid,
    sliderDisabled: !validationData.valid,
    sliderLoading: isFetchingGroup && !groupData,
    onSliderToggle(isOn: boolean) {
      if (needsSetup) onTapToPaySetupBegin();
      else update({ groupId, tapToPayState: isOn ? TapToPayEnabled : TapToPayDisabled });
    },
    renderSetupComponent: !isFetchingGroup && needsSetup && validationData.valid,
    onSetupComplete() {
      update({ groupId, tapToPayState: TapToPayEnabled });
      onTapToPaySetupComplete();
    },
    onNoLocalReader: () => setLocalReaderAvailable(false),
  };
}
