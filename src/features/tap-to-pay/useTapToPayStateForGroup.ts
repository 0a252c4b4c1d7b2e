import { useState } from 'react';
import { TapToPayDisabled, TapToPayEnabled, TapToPayNotSetup } from '@/domain/money/payments';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useToast } from '@/ui/foundation/overlays/Toast';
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
  groupData,
  isFetchingGroup,
  onTapToPaySetupBegin,
  onTapToPaySetupComplete,
}: Options) {
  const [localReaderAvailable, setLocalReaderAvailable] = useState<boolean>();
  const { mutate: update } = useUpdateGroupTapToPayState();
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

/** Switches In-Person Payments for an organization. */
export function useUpdateGroupTapToPayState({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { showFailure } = useToast();
  return useWrite(
    trpc.tapToPay.updateGroupTapToPayState.mutationOptions({
      onSuccess: () => onSuccess?.(),
      onError: (error) => showFailure(error),
    }),
    {
      changes: ({ groupId }) => ({ tapToPayChanged: { groupId } }),
      shows: ({ groupId, tapToPayState }) => [
        shownIn(trpc.groups.getGroupForTapToPay.queryKey({ groupId }), (group) => ({ ...group, tapToPayState })),
      ],
      thing: ({ groupId }) => `door sales of ${groupId}`,
    },
  );
}
