import { useState } from 'react';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { useCreateEventSearchParams, useSetCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { EventForm } from '../form/changedFields';
import { useUpdatePendingEventForCreateEvent } from './pendingEvent';
import { useAutosave } from './useAutosave';
import { type LaunchChoice, useLaunch } from './useLaunch';

type Step = { sheet: 'choose-group' } | { sheet: 'launch'; groupId: string };

interface Options {
  form: EventForm;
  pendingEventId: string;
  isValid: boolean;
  settleTimezone: () => Promise<boolean>;
}

/** From "Save" through the sign-in and the choice of an organization, where they are needed, to the launch. */
export function useRoadToLaunch({ form, pendingEventId, isValid, settleTimezone }: Options) {
  const { getValues, handleSubmit } = form;
  const route = useCreateEventSearchParams();
  const { setCreateEventSearchParams } = useSetCreateEventSearchParams();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { run, isRunning } = useOneAtATime();
  const [step, setStep] = useState<Step>();
  // A sheet reports its close late, when the next one may be open already.
  const close = (sheet: Step['sheet']) => setStep((open) => (open?.sheet === sheet ? undefined : open));

  const { updatePendingEvent, isUpdatingPendingEvent } = useUpdatePendingEventForCreateEvent(pendingEventId);
  const { launch, isConfirming, isConfirmed } = useLaunch(pendingEventId, () => close('launch'));
  const { cancelAutosave } = useAutosave(form, {
    onSave: () => updatePendingEvent(getValues()),
    isValid,
    isPaused: isConfirming || isConfirmed,
  });

  const saveAndGoOn = async (chosenGroupId?: string) => {
    cancelAutosave();
    const saved = await updatePendingEvent({ ...getValues(), ...(chosenGroupId && { groupId: chosenGroupId }) });
    if (!saved) return;
    const { groupId } = saved;
    if (groupId) {
      setCreateEventSearchParams({ groupId });
      return setStep({ sheet: 'launch', groupId });
    }
    openAuthAnywhereModal({
      callbacks: { onAuthSuccess: () => setStep({ sheet: 'choose-group' }) },
      mixpanelProps: { pageTitle: 'Create Event', mixpanelEventParams: { triggeredBy: 'Create Event Save' } },
    });
  };

  const launchGroupId = step?.sheet === 'launch' ? step.groupId : undefined;
  const confirm = async (choice: LaunchChoice) => {
    if (!launchGroupId) return;
    // The server launches what it holds, so what was typed while the sheet opened is saved first.
    if (cancelAutosave() && !(await updatePendingEvent(getValues()))) return;
    await launch(launchGroupId, choice);
  };

  return {
    save: () => run(async () => (await settleTimezone()) && handleSubmit(() => saveAndGoOn())()),
    isUpdating: isUpdatingPendingEvent || isRunning,
    isChoosingGroup: step?.sheet === 'choose-group',
    chooseGroup: saveAndGoOn,
    /** The form then shows the prices in the organization's currency. */
    changePrices(groupId: string) {
      setCreateEventSearchParams({ groupId });
      close('choose-group');
    },
    closeGroupChoice: () => close('choose-group'),
    // The sheet reads the organization from the route, so it opens when the route has it.
    isLaunching: !!launchGroupId && launchGroupId === route.groupId,
    confirm,
    isConfirming,
    closeLaunch: () => close('launch'),
  };
}
