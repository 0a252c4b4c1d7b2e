import { useEffect, useEffectEvent } from 'react';
import { type FieldValues, type Path, type UseFormProps, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { dirtyValues } from '@/shell/typing/dirtyValues';
import { useKeptForm } from '@/shell/typing/useKeptTyping';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import {
  type GroupSettingsUpdate,
  takeUnsavedSettings,
  useSubmitUpdateGroupSettings,
} from './useSubmitUpdateGroupSettings';

interface Options<Values extends FieldValues> extends Pick<UseFormProps<Values>, 'resolver'> {
  groupId: string;
  /** The record's values. A colleague's change arrives while the page is open, but not over what was typed. */
  values: Values;
}

/**
 * The form of a settings page that closes without waiting for the server. It sends the fields that were changed. Text
 * whose save has failed after the page was gone is there again when the page opens.
 */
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

  useKeptForm(`${Object.keys(values)} of ${groupId}`, form);

  const { mutate } = useSubmitUpdateGroupSettings(groupId);
  const { safeGoBack } = useSafeGoBack();

  // Only a record that was read since then tells whether a colleague has written something newer.
  const { isFetchedAfterMount } = useGetGroup({ groupId }, { refetchOnMount: 'always' });
  const bringBack = useEffectEvent(() => {
    for (const [name, text] of Object.entries(takeUnsavedSettings(groupId, Object.keys(values))))
      if (!form.getFieldState(name as Path<Values>).isDirty)
        form.setValue(name as Path<Values>, text as never, { shouldDirty: true, shouldValidate: true });
  });
  useEffect(() => {
    if (isFetchedAfterMount) bringBack();
  }, [isFetchedAfterMount]);

  const { dirtyFields } = form.formState;
  const save = submitThroughResets(form.handleSubmit)((typed) => {
    mutate(dirtyValues(typed, dirtyFields as Partial<Record<keyof Values, unknown>>));
    // After this reset nothing differs, so a second "Done" finds the button off while the page slides away.
    form.reset(typed);
    Keyboard.dismiss();
    safeGoBack();
  });
  return { form, save };
}
