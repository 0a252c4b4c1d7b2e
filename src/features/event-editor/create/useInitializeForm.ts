import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useChangedFields } from '../form/changedFields';
import {
  transformGetPendingEventOutputToUpdatePendingEventInput,
  type UpdatePendingEventInput,
} from '../form/toFormValues';
import type { PendingEvent } from '../pending/useGetPendingEvent';

/** The form takes its values from the pending event once; from then on it is the newer of the two. */
export function useInitializeForm(pendingEvent: PendingEvent) {
  const [loaded] = useState(() => transformGetPendingEventOutputToUpdatePendingEventInput(pendingEvent));
  const form = useForm<UpdatePendingEventInput>({ mode: 'onTouched', defaultValues: loaded });
  return { form, isDirty: useChangedFields(form, [loaded]).length > 0 };
}
