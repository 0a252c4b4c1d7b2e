/*
 * Keeps the date range that a `VexoCalendar` reports and hands it back as a prop, so a choice goes
 * from the calendar through `choose` into state and back.
 */
import { useState } from 'react';
import type { DateRange } from '@/domain/dates/filters';
import { VexoCalendar } from '@/ui/controls/calendar/VexoCalendar';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

export function Calendar() {
  const report = useReport();
  const [dateRange, setDateRange] = useState<DateRange>();
  // Without storing the range, the calendar would go on receiving the old one after a press.
  const choose = (range: DateRange) => {
    setDateRange(range);
    report('onChangeDateRange', range);
  };
  return (
    <Dark>
      <Specimen name="VexoCalendar: press a day, then a later one">
        <VexoCalendar dateRange={dateRange} onChangeDateRange={choose} />
      </Specimen>
    </Dark>
  );
}
