import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { type GroupSettingsUpdate, useSubmitUpdateGroupSettings } from './useSubmitUpdateGroupSettings';

/** The Done of a page that closes without waiting for the server. */
export function useSaveAndLeave<Values extends FieldValues>(
  groupId: string,
  form: UseFormReturn<Values>,
  toUpdates: (values: Values) => GroupSettingsUpdate,
) {
  const { mutate } = useSubmitUpdateGroupSettings(groupId);
  const { safeGoBack } = useSafeGoBack();

  return form.handleSubmit((values) => {
    mutate(toUpdates(values));
    // Nothing differs any more, so a second Done finds the button off while the page slides away.
    form.reset(values);
    Keyboard.dismiss();
    safeGoBack();
  });
}
