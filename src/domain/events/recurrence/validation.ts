import { calculateNumberOfOccurences, MAX_EVENTS_IN_SERIES, MAX_SERIES_INTERVAL } from './dates';
import { EventRecurrence } from './schema';

/** A recurrence that can be saved. The editor shows each fault under the part that its path begins with. */
export const RefinedEventRecurrence = EventRecurrence.superRefine((recurrence, context) => {
  const refuse = (path: string[], message: string) => context.addIssue({ code: 'custom', path, message });
  const { ending, every = 1, options } = recurrence;

  if (!Number.isInteger(every) || every < 1) {
    return refuse(['options', 'every'], 'Events must repeat at an interval of at least 1.');
  }
  if (every > MAX_SERIES_INTERVAL) {
    return refuse(['options', 'every'], `Events must repeat at an interval of at most ${MAX_SERIES_INTERVAL}.`);
  }
  if (options.type === 'Weekly' && !Object.values(options.selectedDays).includes(true)) {
    return refuse(['options', 'selectedDays'], 'Choose at least one day of the week.');
  }
  if (!ending.hasEndDate && !Number.isInteger(ending.nOccurrences)) {
    return refuse(['ending', 'nOccurrences'], 'The number of events must be a whole number.');
  }

  const count = calculateNumberOfOccurences(recurrence);
  if (count > MAX_EVENTS_IN_SERIES) {
    return refuse(['ending'], `A series can have at most ${MAX_EVENTS_IN_SERIES} events.`);
  }
  if (!ending.hasEndDate && count < ending.nOccurrences) {
    return refuse(['options', 'every'], 'These events would lie too far in the future.');
  }
  if (count < 2) return refuse(['ending'], 'There must be at least two events.');
});
