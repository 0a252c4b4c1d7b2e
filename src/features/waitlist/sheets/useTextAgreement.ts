import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';

export type TextAgreement = ReturnType<typeof useTextAgreement>;

/** The box with which somebody who waits agrees to the organizer's texts. Each change is written at once. */
export function useTextAgreement(groupId: string) {
  const optIns = useAccountGroupOptIns({ groupId, location: 'waitlist-management' });
  const { control, getValues } = useForm({ mode: 'onChange', defaultValues: { agreeTextNotifications: false } });
  // The answers of before. A tick changes them, yet the box must stay, say the same, and know what to go back to.
  const [before, setBefore] = useState<typeof optIns>();
  if (!before && !optIns.isLoading) setBefore(optIns);

  function save() {
    const value = getValues('agreeTextNotifications');
    const { groupOptIns: group } = optIns;
    if (!value && before?.groupOptIns) optIns.updateGroupOptIn(before.groupOptIns);
    else if (group) optIns.updateGroupOptIn(updateGroupSmsOptIn({ prev: group, value }));
    else optIns.createGroupOptIn({ groupId, smsOptIn: value });

    const prev = before?.vexoOptIns;
    if (prev) optIns.updateAccountOptIns(value ? updateAccountSmsOptInPreferences({ prev, value }) : prev);
  }

  return before?.displaySMSOptIn ? { control, save, textFor: before.checkoutAgreementString } : undefined;
}
