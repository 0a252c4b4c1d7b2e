import { useNavigation } from 'expo-router';
import { type UseFormProps, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { type OwnAccountPatch, useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The form of a page that saves one value of the profile, and then returns to the others. */
export function useProfileValueForm<Values extends OwnAccountPatch>(
  failureTitle: string,
  options: UseFormProps<Values, unknown, Values>,
) {
  const { back } = useSafeRouter();
  const navigation = useNavigation();
  const { showFailure } = useToast();
  const { control, formState, handleSubmit } = useForm(options);
  const { mutate, isPending } = useUpdateOwnAccount({ onError: (error) => showFailure(error, failureTitle) });

  function save(patch: Values) {
    Keyboard.dismiss();
    // Who has gone to another page during the save stays there.
    mutate(patch, { onSuccess: () => navigation.isFocused() && back() });
  }

  return {
    page: { buttonText: 'Save', formState, isSending: isPending, onSubmit: handleSubmit(save) },
    field: { control, formState, column: true },
  };
}
