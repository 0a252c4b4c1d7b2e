import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { whenTimesAreSet } from '@/features/event-visuals/timesBeingSet';
import { useChangedFields } from '../form/changedFields';
import { transformGetEventForVisualEditorOutputToUpdateEventInput as toValues } from '../form/toFormValues';
import { useMoveTicketsWithEvent } from '../form/useMoveTicketsWithEvent';
import { applyChanges, type EventChanges, findChanges } from './eventChanges';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';

/** The form of an event. It follows each answer of the server, but never at the cost of what is being typed. */
export function useEditForm(event: EventForVisualEditor, loadedAt: number) {
  /** What the server may have: the record as last loaded, and as each save without an answer would have left it. */
  const [held, setHeld] = useState(() => [toValues(event)]);
  const form = useForm<EventVisualsFormValues>({ mode: 'onTouched', defaultValues: held[0] });
  const changed = useChangedFields(form, held);
  useMoveTicketsWithEvent(form, held[0]);

  // TanStack Query keeps the object of an equal answer, and the form may still differ from it. So the time counts.
  const takenAt = useRef(loadedAt);
  const takeRecord = useEffectEvent(() => {
    const newer = toValues(event, held);
    form.reset(applyChanges(newer, findChanges(form.getValues(), held)), {
      keepErrors: true,
      keepTouched: true,
      keepIsSubmitted: true,
    });
    setHeld([newer]);
  });
  useEffect(() => {
    if (takenAt.current === loadedAt) return;
    // A colleague may have moved the event.
    return whenTimesAreSet(() => {
      takenAt.current = loadedAt;
      takeRecord();
    });
  }, [loadedAt]);

  return {
    form,
    held,
    changed,
    markSent: (changes: EventChanges) =>
      setHeld(([known, ...others]) => [known, ...others, applyChanges(known, changes)]),
    markSaved: (changes: EventChanges) => setHeld(([known]) => [applyChanges(known, changes)]),
  };
}

export type EditForm = ReturnType<typeof useEditForm>;
