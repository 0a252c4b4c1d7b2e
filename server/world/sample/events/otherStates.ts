import { addHours, isPast, startOfHour, subYears } from 'date-fns';
import { inDays, instant, lasting, onDate, onNext, SATURDAY, thisYear } from '../dates';
import { smallHours } from '../organizations';
import { blueDoor, dryDock, engineRoom } from '../places';
import { defineEvent } from './defineEvent';

const NEW_YEAR_HOURS = 7;

/** The latest New Year's Eve whose party is over. */
function lastNewYearsEve() {
  const latest = onDate(thisYear() - 1, 12, 31, 21);
  return isPast(addHours(latest, NEW_YEAR_HOURS)) ? latest : subYears(latest, 1);
}

export const lastNewYear = () =>
  defineEvent('last-new-year', {
    name: 'Last New Year',
    shortDescription: 'Twelve hours, one countdown, breakfast included',
    description: 'Thank you for a very long night. The lost property box holds four left shoes.',
    ...lasting(lastNewYearsEve(), NEW_YEAR_HOURS),
    ...engineRoom,
    accentColor: '#F2C14E',
    tickets: [{ name: 'All night', price: 50, quantityAvailable: 95 }],
  });

export const warehouseTba = () =>
  defineEvent('warehouse-tba', {
    name: 'Warehouse, TBA',
    shortDescription: 'The address is on your ticket',
    description: 'Same people, new walls. Ticket holders get the address at once; everybody else hears it on the day.',
    ...lasting(onNext(SATURDAY, 23, { weeks: 3 }), 7),
    ...dryDock,
    isLocationHiddenUntilEventDate: true,
    attendanceDisplayDisabled: true,
    accentColor: '#C6FF00',
    eventTitleFont: 'Space Mono',
    tickets: [
      { name: 'First release', price: 25, quantityAvailable: 70, purchaseLimit: 4 },
      { name: 'Second release', price: 32, quantityAvailable: 200, onSaleUtc: instant(inDays(1, 12)) },
    ],
  });

/** As little as an event can have, in odd letters. */
export const bareDraft = () =>
  defineEvent('bare-draft', {
    name: '100% "Off & On" #7',
    groupId: smallHours._id,
    ...lasting(onNext(SATURDAY, 18, { weeks: 5 }), 3),
    ...blueDoor,
    status: 'draft',
    flyer: '',
    accentColor: 'none',
    eventTitleFont: 'Comic',
    guestlistEnabled: false,
    tickets: [{ name: 'Entry', price: 0 }],
  });

/** Is under way whenever the server starts. */
export const dayShift = () =>
  defineEvent('day-shift', {
    name: 'Day Shift',
    shortDescription: 'Twelve hours of dancing, breaks included',
    description: 'Clock in whenever you like. There is coffee at the start and soup at the end.',
    ...lasting(startOfHour(addHours(new Date(), -1)), 12),
    ...engineRoom,
    accentColor: '#FFD23F',
    tickets: [{ name: 'Entry', price: 20, quantityAvailable: 180, purchaseLimit: 10 }],
  });
