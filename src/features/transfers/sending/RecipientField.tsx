import { User } from 'lucide-react-native';
import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { hasContactPicker } from '@/platform/device/contactPicker';
import { PhoneNumberInput } from '@/ui/controls/phone/PhoneNumberInput';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { useRecipientContactPicker } from './useRecipientContactPicker';

export type RecipientForm = { phoneNumber: string };

type Props = Pick<UseFormReturn<RecipientForm>, 'control' | 'setValue'> & { orderId: string };

/** The recipient's number: typed, or taken from a contact. */
export function RecipientField({ control, setValue, orderId }: Props) {
  const setPhoneNumber = (phoneNumber: string) => setValue('phoneNumber', phoneNumber);
  const [country, setCountry] = useState<string>();
  const { openContactPicker } = useRecipientContactPicker(setPhoneNumber, { orderId, country });
  return (
    <>
      <PhoneNumberInput
        name="phoneNumber"
        control={control}
        variant="unstyled"
        wrapperVariants={['fill', 'small-corners', 'no-border']}
        textProps={{ placeholder: 'Enter phone number', autoFocus: true, style: styles.number }}
        onSelectCountry={setCountry}
        onClear={() => setPhoneNumber('')}
      />
      {hasContactPicker() && (
        <TemporarySmallButton
          variant="dark"
          icon={<User size={IconSizing.M} color={Colors.primary} />}
          pressableStyle={styles.contacts}
          onPress={openContactPicker}
        >
          Choose from contacts
        </TemporarySmallButton>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  number: { minHeight: 48 },
  contacts: { alignSelf: 'center', minHeight: 44, justifyContent: 'center' },
});
