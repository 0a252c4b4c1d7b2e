import type { Control } from 'react-hook-form';
import { VEXO_MESSAGING_AGREEMENT_STRING } from '@/domain/accounts/consentTexts';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props {
  messagingAgreementString: string;
  control: Control<{ agreeTextNotifications: boolean }>;
  onChangeCallback: () => void;
}

export const MessagingAgreementCheckbox = ({ messagingAgreementString, ...field }: Props) => (
  <Checkbox.Controlled {...field} name="agreeTextNotifications" boxColor={Colors.white} checkboxAlign="start">
    <Text className="text-[10px] leading-[14px]">{messagingAgreementString || VEXO_MESSAGING_AGREEMENT_STRING}</Text>
  </Checkbox.Controlled>
);
