import { moveRecurrence } from '@/domain';
import type { PendingEvent } from '../../editor/records';
import { blankEvent, type EventDetails } from '../../events/newEvent';
import { newTicket } from '../../events/ticketTypes';
import type { World } from '../../world';
import { FRIDAY, instant, lasting, NEW_YORK, onNext } from '../dates';
import { accountIdOf, groupIdOf, sampleId } from '../ids';
import { flyerOf } from '../pictures';
import { dryDock, engineRoom } from '../places';

export const samplePendingEvents = ['N1', 'N2', 'N3'] as const;
type Name = (typeof samplePendingEvents)[number];

export const pendingEventIdOf = (name: Name) => sampleId('pending event', name);

const friday = (weeks: number) => onNext(FRIDAY, 21, { weeks });

/** Up to three Fridays before the clocks change. */
function fridayBeforeClockChange() {
  let weeks = 1;
  while (friday(weeks).getTimezoneOffset() === friday(0).getTimezoneOffset()) weeks++;
  return friday(Math.max(0, weeks - 3));
}

function pendingEvent(name: Name, details: Partial<EventDetails>, facts: Partial<PendingEvent>): PendingEvent {
  const _id = pendingEventIdOf(name);
  return {
    _id,
    accountId: accountIdOf('olivia'),
    details: { ...blankEvent(NEW_YORK), ...details },
    tickets: [{ ...newTicket(_id, sampleId('ticket', name)), name: 'General', price: 18 }],
    recurrence: null,
    ...facts,
  };
}

export function addPendingEvents(world: World) {
  const firstOfSix = fridayBeforeClockChange();
  const weekly = moveRecurrence(
    {
      startDate: '2026-01-02T21:00:00.000-05:00',
      ending: { hasEndDate: false, nOccurrences: 6 },
      every: 1,
      options: { type: 'Weekly', selectedDays: { Friday: true } },
    },
    instant(firstOfSix),
    NEW_YORK,
  );
  const all = [
    pendingEvent(
      'N1',
      {
        name: 'Neon Harbour Encore',
        description: 'Slow disco under the arches, from sunset until the last ferry.',
        ...lasting(friday(2), 5),
        ...engineRoom,
        ...flyerOf('neon-harbour'),
        lightmode: true,
        accentColor: '#FF8800',
      },
      { groupId: groupIdOf('harbour-nights') },
    ),
    pendingEvent(
      'N2',
      { name: 'Warehouse Fridays', ...lasting(firstOfSix, 5), ...dryDock, ...flyerOf('warehouse-tba') },
      { recurrence: weekly },
    ),
    pendingEvent('N3', { name: 'An Old Plan' }, { hasOldLayout: true }),
  ];
  for (const pending of all) world.pendingEvents.set(pending._id, pending);
}
