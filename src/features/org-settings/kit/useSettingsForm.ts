import { useEffect } from 'react';
import { type FieldValues, type UseFormProps, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { dirtyValues } from '@/shell/typing/dirtyValues';
import { useKeptForm } from '@/shell/typing/useKeptTyping';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import { type GroupSettingsUpdate, useSubmitUpdateGroupSettings } from './useSubmitUpdateGroupSettings';

interface Options<Values extends FieldValues> extends Pick<UseFormProps<Values>, 'resolver'> {
  groupId: string;
  /** The record's values. A colleague's change arrives while the page is open, but not over what was typed. */
  values: Values;
}

/** The form of a settings page that closes without waiting for the server. It sends the fields that were changed. */
export function useSettingsForm<Values extends FieldValues & GroupSettingsUpdate>({
  groupId,
  values,
  resolver,
}: Options<Values>) {
  const form = useForm<Values>({
    resolver,
    mode: 'onChange',
    values,
    resetOptions: { keepDirtyValues: true },
  });
  // React Hook Form tells of the fields that were typed into. One that was stored under older rules keeps "Done" off too.
  const { trigger } = form;
  useEffect(() => void trigger(), [trigger]);

  const keepIfLost = useKeptForm(`${Object.keys(values)} of ${groupId}`, form);

  const { mutateAsync } = useSubmitUpdateGroupSettings(groupId);
  const { safeGoBack } = useSafeGoBack();

  const { dirtyFields } = form.formState;
  const save = submitThroughResets(form.handleSubmit)((typed) => {
    keepIfLost(mutateAsync(dirtyValues(typed, dirtyFields as Partial<Record<keyof Values, unknown>>)));
    // After this reset nothing differs, so a second "Done" finds the button off while the page slides away.
    form.reset(typed);
    Keyboard.dismiss();
    safeGoBack();
  });
  return { form, save };
}
