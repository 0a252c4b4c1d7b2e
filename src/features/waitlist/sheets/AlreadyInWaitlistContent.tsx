import { useState } from 'react';
import { type Control, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { VEXO_MESSAGING_AGREEMENT_STRING } from '@/domain/accounts/consentTexts';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OldWaitlistCard } from '../OldWaitlistCard';

interface Props {
  waitlistEntry: WaitlistEntry;
  /** Absent when there is nothing to agree to. */
  agreement: TextAgreement;
  mainButtonText: string;
  onMainButtonPressed: () => void;
  dismissBottomSheet: () => void;
}

/** The proof of a place in the queue. */
export const AlreadyInWaitlistContent = ({
  waitlistEntry,
  agreement,
  mainButtonText,
  onMainButtonPressed,
  dismissBottomSheet,
}: Props) => (
  <View className="mt-2 gap-4">
    <Text variant="h4" className="text-center" allowFontScaling={false}>
      You're on the Waitlist
    </Text>
    <OldWaitlistCard waitlistEntry={waitlistEntry} height={145} cutoutColor={Colors.backgroundBlack} />
    {agreement && (
      <View className="rounded-lg border border-border p-3">
        <MessagingAgreementCheckbox
          messagingAgreementString={agreement.textFor(waitlistEntry.contextInfo.groupName)}
          control={agreement.control}
          onChangeCallback={agreement.save}
        />
      </View>
    )}
    <View className="gap-1">
      <Button shape="pill" size="lg" onPress={onMainButtonPressed}>
        {mainButtonText}
      </Button>
      <Button variant="ghost" size="lg" onPress={dismissBottomSheet}>
        Close
      </Button>
    </View>
    <DoubleTapGuard />
  </View>
);

interface CheckboxProps {
  messagingAgreementString: string;
  control: Control<{ agreeTextNotifications: boolean }>;
  onChangeCallback: () => void;
}

const MessagingAgreementCheckbox = ({ messagingAgreementString, ...field }: CheckboxProps) => (
  <Checkbox.Controlled {...field} name="agreeTextNotifications" boxColor={Colors.white} checkboxAlign="start">
    <Text className="text-[10px] leading-[14px]">{messagingAgreementString || VEXO_MESSAGING_AGREEMENT_STRING}</Text>
  </Checkbox.Controlled>
);

type TextAgreement = ReturnType<typeof useTextAgreement>;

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
    if (group) optIns.updateGroupOptIn(updateGroupSmsOptIn({ prev: group, value }));
    else optIns.createGroupOptIn({ groupId, smsOptIn: value });

    const prev = before?.vexoOptIns;
    if (prev) optIns.updateAccountOptIns(value ? updateAccountSmsOptInPreferences({ prev, value }) : prev);
  }

  return before?.displaySMSOptIn ? { control, save, textFor: before.checkoutAgreementString } : undefined;
}
