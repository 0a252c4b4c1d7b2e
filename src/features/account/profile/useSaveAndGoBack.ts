import { useNavigation } from 'expo-router';
import { Keyboard } from 'react-native';
import { type OwnAccountPatch, useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Saves one value of the profile, and returns to the others. */
export function useSaveAndGoBack(failureTitle: string) {
  const { back } = useSafeRouter();
  const navigation = useNavigation();
  const { showFailure } = useToast();
  const { mutate, isPending } = useUpdateOwnAccount({ onError: (error) => showFailure(error, failureTitle) });

  function save(patch: OwnAccountPatch) {
    Keyboard.dismiss();
    // Who has gone elsewhere meanwhile stays there.
    mutate(patch, { onSuccess: () => navigation.isFocused() && back() });
  }
  return { save, isSaving: isPending };
}
