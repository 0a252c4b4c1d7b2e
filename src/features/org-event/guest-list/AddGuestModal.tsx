import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { useController, useForm, useFormState, useWatch } from 'react-hook-form';
import { PRIVATE_GUEST_NAME } from '@/domain/events/guestList';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { BottomSheetTextInput, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { AddSheet, FieldFault } from '../sheet/AddSheet';
import { useAddToGuestList } from './guestListCalls';

interface Props {
  eventId: string;
  onClose: () => void;
  onSuccessfulAdd?: () => void;
}

export function AddGuestModal({ eventId, onClose, onSuccessfulAdd }: Props) {
  const sheet = useBottomSheet();
  const [requestId] = useState(randomUUID);
  const { showFailure } = useToast();
  const { control, handleSubmit } = useForm({ defaultValues: { name: '', additionalGuests: 0 } });
  const { field, fieldState } = useController({ control, name: 'name', rules: PRIVATE_GUEST_NAME });
  const { isValid } = useFormState({ control });
  const hasCompany = useWatch({ control, name: 'additionalGuests' }) > 0;

  const { mutateAsync, isPending } = useAddToGuestList({
    onSuccess() {
      onSuccessfulAdd?.();
      sheet.close();
    },
    onError: (error) => showFailure(error, 'Error'),
  });
  const { run } = useOneAtATime();
  const submit = handleSubmit((guest) =>
    run(() => mutateAsync({ eventId, requestId, guests: [{ ...guest, isCheckedIn: false }] }).catch(() => {})),
  );

  return (
    <AddSheet
      sheet={sheet}
      onClose={onClose}
      explanation="Enter someone's contact information to add them to the guest list"
      button={
        <Button size="lg" shape="pill" disabled={!isValid} loading={isPending} onPress={submit}>
          {hasCompany ? 'Add Guests' : 'Add Guest'}
        </Button>
      }
    >
      <BottomSheetTextInput
        aria-label="Name"
        placeholder="Name"
        autoFocus
        autoCorrect={false}
        autoCapitalize="words"
        onChangeText={field.onChange}
      />
      <FieldFault message={fieldState.error?.message} />
      <NumberIncrement
        variant="pill"
        control={control}
        name="additionalGuests"
        label="Additional guests:"
        minValue={0}
      />
    </AddSheet>
  );
}
