import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { useChangedFields } from '../form/changedFields';
import { transformGetEventForVisualEditorOutputToUpdateEventInput as toValues } from '../form/toFormValues';
import { keepEdits } from './eventChanges';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';

/** The form of an event. It follows each answer of the server, but never at the cost of what is being typed. */
export function useEditForm(event: EventForVisualEditor, loadedAt: number) {
  /** As last loaded or sent. */
  const [saved, setSaved] = useState(() => toValues(event));
  const form = useForm<EventVisualsFormValues>({ mode: 'onTouched', defaultValues: saved });
  const changed = useChangedFields(form, saved);

  // By the time of the answer: one that equals the last is the same object, and the form may still differ from it.
  const takenAt = useRef(loadedAt);
  const takeRecord = useEffectEvent(() => {
    const newer = toValues(event);
    form.reset(keepEdits(form.getValues(), saved, newer), {
      keepErrors: true,
      keepTouched: true,
      keepIsSubmitted: true,
    });
    setSaved(newer);
  });
  useEffect(() => {
    if (takenAt.current !== loadedAt) takeRecord();
    takenAt.current = loadedAt;
  }, [loadedAt]);

  return { form, saved, changed, markSaved: setSaved };
}

export type EditForm = ReturnType<typeof useEditForm>;
