import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { readEmail } from '@/domain/fields';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { ConfirmationCodeModal } from '@/ui/foundation/forms/ConfirmationCodeModal';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useUpdateEmail, useVerifyUpdateEmail } from './addresses/addressWrites';
import { WithOwnAccount } from './forms/WithOwnAccount';

const schema = z.object({ currentEmail: z.string(), newEmail: readEmail('Invalid email format.') });

export function ChangeEmail() {
  const { trackChangeEmailScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackChangeEmailScreenView() });
  return <WithOwnAccount>{(account) => <EmailForm account={account} />}</WithOwnAccount>;
}

function EmailForm({ account }: { account: OwnAccount }) {
  const { showToast, showFailure } = useToast();
  const { control, formState, handleSubmit, reset, resetField } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { currentEmail: account.email ?? '', newEmail: '' },
  });
  // When the answer to a change got lost, the account brings the new address later, and the form takes it over.
  useEffect(() => resetField('currentEmail', { defaultValue: account.email ?? '' }), [account.email, resetField]);
  const update = useUpdateEmail();
  const verify = useVerifyUpdateEmail();
  const [codeSentTo, setCodeSentTo] = useState<string>();
  const latestCode = useRef('');
  const onError = (error: unknown) => showFailure(error);

  const sendCode = handleSubmit(({ newEmail: email }) => {
    Keyboard.dismiss();
    update.mutate({ email }, { onSuccess: () => setCodeSentTo(email), onError });
  });

  function confirm(email: string, token: string) {
    latestCode.current = token;
    // A second check beside the first would find the code used up, and call a change that was made a failure.
    if (verify.isPending) return;
    const onSuccess = ({ updatedEmail }: { updatedEmail: string }) => {
      setCodeSentTo(undefined);
      showToast({ type: 'success', title: `Verified ${email}` });
      reset({ currentEmail: updatedEmail, newEmail: '' });
    };
    const onRefusal = (error: unknown) =>
      latestCode.current === token ? onError(error) : confirm(email, latestCode.current);
    verify.mutate({ email, token }, { onSuccess, onError: onRefusal });
  }

  const field = { control, formState, column: true };
  return (
    <FormPage title="Change Email" formState={formState} isSending={update.isPending} onSubmit={sendCode}>
      <LabeledInput {...field} name="currentEmail" label="Current Email" editable={false} />
      <LabeledInput
        {...field}
        name="newEmail"
        label="New Email"
        placeholder="name@example.com"
        keyboardType="email-address"
        autoCapitalize="none"
      />
      {codeSentTo && (
        <ConfirmationCodeModal
          autoConfirm
          confirmHeaderText="New Email"
          confirmText={`Enter the code we sent to ${codeSentTo}`}
          onConfirm={(token) => confirm(codeSentTo, token)}
          onClose={() => setCodeSentTo(undefined)}
        />
      )}
    </FormPage>
  );
}
