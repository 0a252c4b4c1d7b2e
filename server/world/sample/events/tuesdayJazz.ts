import { addDays, addHours, isPast } from 'date-fns';
import type { Series } from '../../series/records';
import { lasting, NEW_YORK, onDate, onNext, TUESDAY, thisYear } from '../dates';
import { sampleId } from '../ids';
import { harbourNights } from '../organizations';
import { flyerOf, poster } from '../pictures';
import { blueDoor } from '../places';
import { defineEvent } from './defineEvent';

const SERIES = 'tuesday-jazz-nights';
const shortDescription = 'A new trio every week, no covers, no talking';
const description =
  'Three musicians who have never played together get one rehearsal and two sets. Sometimes it is a mess. Mostly it is the best thing you hear all week.';

const HOURS = 4;
const nextTuesday = () => onNext(TUESDAY, 19);

/** Two evenings that are over, those that come, and a last one next year. There is none on the day of the start. */
function dates() {
  const inWeeks = (weeks: number[]) => weeks.map((week) => addDays(nextTuesday(), week * 7));
  const past = inWeeks([-3, -2, -1]).filter((start) => isPast(addHours(start, HOURS)));
  const weekly = [...past.slice(-2), ...inWeeks([0, 1, 2, 3, 4, 5, 6])];
  const newYear = onDate(thisYear() + 1, 1, 1, 19);
  const firstTuesday = addDays(newYear, (TUESDAY - newYear.getDay() + 7) % 7);
  const lastWeekly = weekly[weekly.length - 1];
  return [...weekly, firstTuesday > lastWeekly ? firstTuesday : addDays(lastWeekly, 7)];
}

const COMING = 2;
const SOLD_OUT = 3;
const DRAFT = 8;

export const tuesdayJazz = () =>
  dates().map((start, index) =>
    defineEvent(index === COMING ? 'tuesday-jazz' : `tuesday-jazz-${index + 1}`, {
      name: 'Tuesday Jazz Night',
      shortDescription,
      description,
      ...lasting(start, HOURS),
      ...blueDoor,
      ...flyerOf('tuesday-jazz'),
      status: index === DRAFT ? 'draft' : 'live',
      seriesId: sampleId('series', SERIES),
      accentColor: '#4EA5D9',
      subCategory: 'Concert',
      salesTaxPercent: 8,
      affirmEnabled: true,
      fees: [
        { name: 'Service fee', percent: 10, cents: 20 },
        {
          name: 'Piano fund',
          percent: 0,
          cents: 100,
          tooltipText: 'One dollar of each ticket keeps the piano in tune.',
        },
      ],
      tickets: [
        { name: 'Bar seat', price: 14, quantityAvailable: index === SOLD_OUT ? 0 : 40, purchaseLimit: 8 },
        {
          name: 'Table for four',
          groupName: 'Tables',
          price: 18,
          description: 'Four chairs around one candle.',
          quantityAvailable: index === SOLD_OUT ? 0 : 24,
          purchaseMin: 4,
          purchaseLimit: 8,
          sellInMultiples: true,
        },
      ],
    }),
  );

export const tuesdayJazzNights = (): Series => ({
  _id: sampleId('series', SERIES),
  groupId: harbourNights._id,
  url: SERIES,
  hexUrl: sampleId('short link', SERIES).slice(-8),
  status: 'live',
  name: 'Tuesday Jazz Nights',
  description,
  flyer: poster('tuesday-jazz'),
  timezone: NEW_YORK,
  eventTemplate: {
    name: 'Tuesday Jazz Night',
    shortDescription,
    description,
    flyer: poster('tuesday-jazz'),
    recurrence: {
      startDate: addDays(nextTuesday(), -14).toISOString(), // with the zone's offset, as the editor writes it
      every: 1,
      ending: { hasEndDate: false, nOccurrences: 10 },
      options: { type: 'Weekly', selectedDays: { Tuesday: true } },
    },
  },
});
