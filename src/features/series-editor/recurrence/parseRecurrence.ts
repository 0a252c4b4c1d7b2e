import { calculateNumberOfOccurences } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { RefinedEventRecurrence } from '@/domain/events/recurrence/validation';

type Parsed =
  | { type: 'success'; recurrenceSettings: EventRecurrence }
  | { type: 'error'; repeatCriteriaErrors?: string; endCriteriaErrors?: string };

/** Whether a recurrence can be saved. One that takes the place of a live one may not have fewer events. */
export function parseRecurrence(recurrence: EventRecurrence, live?: EventRecurrence): Parsed {
  const issues = RefinedEventRecurrence.safeParse(recurrence).error?.issues;
  if (issues) {
    const about = (part: string) => issues.find(({ path }) => path[0] === part)?.message;
    return { type: 'error', repeatCriteriaErrors: about('options'), endCriteriaErrors: about('ending') };
  }
  if (live && calculateNumberOfOccurences(recurrence) < calculateNumberOfOccurences(live)) {
    const endCriteriaErrors = 'You cannot reduce the number of occurrences when editing an existing event.';
    return { type: 'error', endCriteriaErrors };
  }
  return { type: 'success', recurrenceSettings: recurrence };
}
