import { act, renderHook } from '@testing-library/react-native';
import { calculateNumberOfOccurences } from '@/domain/events/recurrence/dates';
import { useRecurrenceSettings } from './useRecurrenceSettings';

type Options = Parameters<typeof useRecurrenceSettings>[0];

// Monday, 31 March, in Los Angeles; nearly everywhere else it is April.
const monday: Options = { startUtc: '2025-04-01T05:00:00.000Z', timezone: 'America/Los_Angeles', type: 'create' };
const open = (initialProps: Options) => renderHook(useRecurrenceSettings, { initialProps });

test("the days are the venue's, and what a new start doesn't offer is let go", () => {
  const { result, rerender } = open(monday);
  act(() => result.current.toggleDayOfWeek('Monday'));
  expect(result.current.daysOfWeek).toMatchObject({ Monday: true, Tuesday: false });

  act(() => result.current.setRecurrenceRepeatType('Annual'));
  expect(result.current.onOptions.map(({ label }) => label)).toEqual([
    'the 31st day of March',
    'the last Monday of March',
    'the last day of March',
  ]);
  act(() => result.current.onChangeOnValue('lastDayOfMonth'));
  rerender({ ...monday, startUtc: '2025-04-13T05:00:00.000Z' });
  expect(result.current.onOptions[0].label).toBe('the 12th day of April');
  expect(result.current).toMatchObject({
    onValue: 'recursOnSelectedDate',
    daysOfWeek: { Monday: false, Saturday: true },
  });
});

test('a live series keeps its events whichever way its end is said, and never gets fewer', () => {
  const startDate = '2025-02-24T22:00:00.000-08:00';
  const ending = { hasEndDate: false, nOccurrences: 8 } as const;
  const defaultRecurrenceSettings = {
    startDate,
    ending,
    options: { type: 'Weekly', selectedDays: { Monday: true } },
  } as const;
  const { result } = open({ ...monday, startUtc: startDate, type: 'edit', defaultRecurrenceSettings });

  act(() => result.current.onChangeHasEndDate(true));
  expect(calculateNumberOfOccurences(result.current.eventRecurrence)).toBe(8);
  act(() => result.current.onChangeHasEndDate(false));
  act(() => result.current.setNOccurrences(7));
  expect(result.current.endCriteriaErrors).toBe(
    'You cannot reduce the number of occurrences when editing an existing event.',
  );
});
