import { formatISO } from 'date-fns';
import { useState } from 'react';
import type { EventRecurrence } from '@/domain';
import { calculateNumberOfOccurences, getAllDatesForSeries, RefinedEventRecurrence } from '@/domain/eventEditing';

type Ending = EventRecurrence['ending'];

function getProblem(recurrence: EventRecurrence, stored: EventRecurrence) {
  const { error } = RefinedEventRecurrence.safeParse(recurrence);
  if (error) return error.issues[0].message;
  return calculateNumberOfOccurences(recurrence) < calculateNumberOfOccurences(stored)
    ? 'You cannot reduce the number of occurrences when editing an existing event.'
    : undefined;
}

/** A new ending for a series that is live. Its other rules stay, and it never gets fewer events. */
export function useExtendedRecurrence(stored: EventRecurrence, timezone: string) {
  const [ending, setEnding] = useState(stored.ending);
  const recurrence = { ...stored, ending };

  /** The same events in the other words, so that nothing changes but how the ending is said. */
  const sayEnding = (hasEndDate: boolean): Ending => {
    if (hasEndDate === stored.ending.hasEndDate) return stored.ending;
    if (!hasEndDate) return { hasEndDate, nOccurrences: calculateNumberOfOccurences(stored) };
    return { hasEndDate, endDate: formatISO(getAllDatesForSeries(stored, timezone).at(-1) ?? new Date()) };
  };

  return {
    recurrence,
    problem: getProblem(recurrence, stored),
    setHasEndDate: (hasEndDate: boolean) => setEnding(sayEnding(hasEndDate)),
    setEndDate: (date: Date) => setEnding({ hasEndDate: true, endDate: formatISO(date) }),
    setNOccurrences: (nOccurrences: number) => setEnding({ hasEndDate: false, nOccurrences }),
  };
}
