import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { formatPhoneNumber_Legacy, phoneNumberSchema, readPhoneNumber } from '@/domain/phone';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledPhoneNumberInput } from '@/ui/controls/phone/LabeledPhoneNumberInput';
import { ConfirmationCodeModal } from '@/ui/foundation/forms/ConfirmationCodeModal';
import { usePhoneChange } from './addresses/usePhoneChange';
import { WithOwnAccount } from './forms/WithOwnAccount';

const schema = z
  .object({ currentPhone: z.string(), newPhone: phoneNumberSchema })
  .refine(({ currentPhone, newPhone }) => readPhoneNumber(currentPhone) !== newPhone, {
    path: ['newPhone'],
    error: 'New phone number cannot be the same number.',
  });

const startingValues = (phone = '') => ({ currentPhone: formatPhoneNumber_Legacy(phone), newPhone: '' });

export function ChangePhone() {
  const { trackChangePhoneScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackChangePhoneScreenView() });
  return <WithOwnAccount>{(account) => <PhoneForm account={account} />}</WithOwnAccount>;
}

function PhoneForm({ account: { phone } }: { account: OwnAccount }) {
  const { control, formState, handleSubmit, reset, resetField } = useForm({
    resolver: zodResolver(schema),
    defaultValues: startingValues(phone),
  });
  // When the answer to a change got lost, the account brings the new number later, and the form takes it over.
  useEffect(
    () => resetField('currentPhone', { defaultValue: startingValues(phone).currentPhone }),
    [phone, resetField],
  );
  const { transfer } = useAccountOrderSearchParams();
  const { replaceRouteToOrders } = useNavigateToOrders();
  const change = usePhoneChange(phone, (updatedPhone) => {
    reset(startingValues(updatedPhone));
    if (transfer) replaceRouteToOrders({ transfer });
  });

  const start = handleSubmit(({ newPhone }) => {
    Keyboard.dismiss();
    change.start(newPhone);
  });

  const field = { control, formState, column: true };
  return (
    <FormPage title="Change Phone" formState={formState} isSending={change.isSending} onSubmit={start}>
      <LabeledPhoneNumberInput {...field} name="currentPhone" label="Current Phone" placeholder="" disabled />
      <LabeledPhoneNumberInput {...field} name="newPhone" label="New Phone" placeholder="Enter new phone number" />
      {change.step === 'current' && (
        <ConfirmationCodeModal
          autoConfirm
          confirmHeaderText="Verify Current Phone"
          confirmText={`We need to verify your current phone number. Enter the verification code we sent to ${formatPhoneNumber_Legacy(phone ?? '')}`}
          onConfirm={change.enterCurrentCode}
          onClose={() => change.close('current')}
        />
      )}
      {change.step === 'new' && (
        <ConfirmationCodeModal
          autoConfirm
          confirmHeaderText="Verify New Phone"
          confirmText={`Enter the code we sent to ${change.pendingNewPhone}`}
          onConfirm={change.enterNewCode}
          onClose={() => change.close('new')}
        />
      )}
    </FormPage>
  );
}
