import { useRef, useState } from 'react';
import type { MultisessionBulkUpdateOption } from '@/domain/events/seriesUpdate';
import { useUpdateEvent } from '@/features/event-data/useUpdateEvent';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { changedFields } from '../form/changedFields';
import { useFailureFeedback } from '../form/useFailureFeedback';
import { type EventChanges, findChanges, withWholeFields } from './eventChanges';
import type { EditForm } from './useEditForm';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';

/** Sends what was changed. Once all is saved, the same button leads to the event's page. */
export function useSaveEvent(
  event: EventForVisualEditor,
  { form, held, changed, markSent, markSaved }: EditForm,
  { settleTimezone, onEnd }: { settleTimezone: () => Promise<boolean>; onEnd: () => void },
) {
  const { trackEvent } = useMixpanel();
  const navigateToEvent = useNavigateToEvent();
  const { run, isRunning } = useOneAtATime();
  const [outcome, setOutcome] = useState<'saved' | 'failed'>();
  const tellFailure = useFailureFeedback('Error saving event');

  const sent = useRef<EventChanges>({});
  const { mutateAsync, isPending } = useUpdateEvent({
    // What was sent counts as saved before the record is fetched anew, so that the record replaces nothing else.
    onSuccess: () => markSaved(sent.current),
  });
  const isSubmitted = !!outcome && changed.length === 0 && !isPending;

  const send = async (values: EventVisualsFormValues, applyTo: MultisessionBulkUpdateOption) => {
    const changes = findChanges(values, held);
    const modifiedFields = changedFields(values, held);
    if (modifiedFields.length === 0) return;
    if (event.multiSessionEvent) {
      trackEvent({
        eventName: 'Event Visual Editor- Multisession Bulk Edit Modal',
        mixpanelEventParams: { action: applyTo === 'this-and-all-future' ? 'all-future' : 'just-this', modifiedFields },
      });
    }
    sent.current = changes;
    markSent(changes);
    const movesOthers = changes.startUtc && applyTo === 'this-and-all-future';
    await mutateAsync({
      ...withWholeFields(changes, values),
      ...(movesOthers && { timesSeen: held.map(({ startUtc, endUtc }) => ({ startUtc, endUtc })) }),
      applyTo,
      _id: event.eventId,
    });
  };

  const submit = (values: EventVisualsFormValues, applyTo: MultisessionBulkUpdateOption) =>
    send(values, applyTo)
      .then(
        () => {
          haptic('success');
          setOutcome('saved');
        },
        (error) => {
          tellFailure(error);
          setOutcome('failed');
        },
      )
      .then(onEnd);

  const onPressSave = (applyTo: MultisessionBulkUpdateOption) =>
    run(async () => {
      if (!(await settleTimezone())) return onEnd();
      await submitThroughResets(form.handleSubmit)((values) =>
        isSubmitted ? navigateToEvent({ url: event.url }) : submit(values, applyTo),
      )();
    });

  return { onPressSave, isSaving: isPending || isRunning, isSubmitted, isSaved: isSubmitted && outcome === 'saved' };
}
