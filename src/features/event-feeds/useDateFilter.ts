import { isSameDay } from 'date-fns';
import { useEffect, useState } from 'react';
import { type DateFilter, DEFAULT_DATE_FILTER, getDateRangeFromDateFilter } from '@/domain/dates/filters';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { useNow } from '@/platform/device/useNow';

const choose = (dateFilter: DateFilter, chosenAt: Date) => ({
  dateFilter,
  chosenAt,
  dateRange: getDateRangeFromDateFilter(dateFilter, chosenAt),
});

/**
 * The chosen days, and what they cover. A preset starts now: worked out at every draw, it would be a new question to
 * the server each time. Who comes back to the app on another day gets the "Tonight" of that day.
 */
export function useDateFilter(first: DateFilter) {
  const now = useNow();
  const [{ dateFilter, dateRange }, setChoice] = useState(() => choose(first, now));
  const [usual, setUsual] = useState(() => choose(DEFAULT_DATE_FILTER, now));

  useEffect(
    () =>
      onAppReturns(() => {
        const today = new Date();
        setChoice((last) => (isSameDay(last.chosenAt, today) ? last : choose(last.dateFilter, today)));
        setUsual((last) => (isSameDay(last.chosenAt, today) ? last : choose(DEFAULT_DATE_FILTER, today)));
      }),
    [],
  );

  // The usual days are the same question as before, and its answer is still there.
  const setDateFilter = (filter: DateFilter) =>
    setChoice(filter === DEFAULT_DATE_FILTER ? usual : choose(filter, new Date()));
  return { dateFilter, dateRange, setDateFilter };
}
