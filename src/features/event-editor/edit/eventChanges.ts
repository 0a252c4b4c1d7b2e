import { dequal } from 'dequal';
import { applyLineupChanges, type LineupAct, type LineupChanges } from '@/domain/events/lineupChanges';
import { saysTheSame } from '@/domain/objects';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { applyTicketEdits, type TicketEdits } from '@/features/ticket-editor/ticketEdits';
import type { RouterInputs } from '@/services/api/trpc';
import { changedFields, type EventField, findTicketEditsIn, ticketsAfterMove } from '../form/changedFields';
import { NOTHING_SET } from '../form/toFormValues';

/** What one organizer has changed in an event. Of lists and of the venue only what was done to them. */
export type EventChanges = Omit<Partial<EventVisualsFormValues>, 'tickets' | 'venue' | 'lineup'> & {
  ticketChanges?: TicketEdits;
  venueChanges?: Partial<EventVisualsFormValues['venue']>;
  lineupChanges?: LineupChanges;
};

/** The server refuses an edit with any other field. An event keeps its organization. */
type Sent = keyof RouterInputs['events']['updateEvent'] | 'groupId';

type Venue = Partial<NonNullable<EventVisualsFormValues['venue']>>;

const changedParts = (venue: Venue = {}, ...held: (Venue | undefined)[]): Venue =>
  Object.fromEntries(
    (Object.keys(venue) as (keyof Venue)[])
      .filter((part) => held.some((known) => !saysTheSame(venue[part], known?.[part])))
      .map((part) => [part, venue[part]]),
  );

const idsOf = (acts: LineupAct[]) => acts.map(({ id }) => id);

function findLineupChanges(lineup: LineupAct[], held: LineupAct[][]): LineupChanges {
  const changeOf = (act: LineupAct) => {
    const twins = held.flatMap((acts) => acts.find(({ id }) => id === act.id) ?? []);
    if (twins.length < held.length) return act;
    const fields = Object.entries(act).filter(([field, value]) =>
      twins.some((twin) => !saysTheSame(value, twin[field as keyof LineupAct])),
    );
    return fields.length ? { ...Object.fromEntries(fields), id: act.id } : [];
  };
  const order = idsOf(lineup);
  const changes = {
    changed: lineup.flatMap(changeOf),
    removed: held.flatMap(idsOf).filter((id) => !order.includes(id)),
  };
  const isInOrder = held.every((acts) => dequal(idsOf(applyLineupChanges(acts, changes)), order));
  return isInOrder ? changes : { ...changes, order };
}

/** `held` are the records that the server may have: after a lost answer there is more than one. */
export function findChanges(values: EventVisualsFormValues, held: EventVisualsFormValues[]): EventChanges {
  const toSend = (field: EventField) => {
    if (field === 'tickets') return { ticketChanges: findTicketEditsIn(values, held) };
    // Half of an old date and half of a colleague's new one would make an event of many days.
    if (field === 'startUtc' || field === 'endUtc') return { startUtc: values.startUtc, endUtc: values.endUtc };
    if (field === 'venue') return { venueChanges: changedParts(values.venue, ...held.map(({ venue }) => venue)) };
    if (field === 'lineup') {
      const lineups = held.map(({ lineup }) => lineup ?? []);
      return { lineupChanges: findLineupChanges(values.lineup ?? [], lineups) };
    }
    const value = field in NOTHING_SET ? values[field] || NOTHING_SET[field] : (values[field] ?? undefined);
    return { [field satisfies Sent]: value };
  };
  return Object.assign({}, ...changedFields(values, held).map(toSend));
}

/** Not every server knows the changes of lists and of the venue. The others read the whole fields beside them. */
export const withWholeFields = (changes: EventChanges, { tickets, lineup, venue }: EventVisualsFormValues) => ({
  ...changes,
  ...(changes.ticketChanges && { tickets }),
  ...(changes.lineupChanges && { lineup: lineup ?? [] }),
  ...(changes.venueChanges && { venue }),
});

/** The record with the changes on top of it. */
export function applyChanges(record: EventVisualsFormValues, changes: EventChanges): EventVisualsFormValues {
  const { ticketChanges, venueChanges, lineupChanges, ...fields } = changes;
  const changed = Object.entries(fields).filter(([field, value]) => !saysTheSame(value, record[field as EventField]));
  const edited = { ...record, ...Object.fromEntries(changed) };
  const tickets = ticketsAfterMove(record, edited);
  return {
    ...edited,
    ...(venueChanges && { venue: { name: '', address: '', ...record.venue, ...venueChanges } }),
    ...(lineupChanges && { lineup: applyLineupChanges(record.lineup ?? [], lineupChanges) }),
    tickets: ticketChanges ? applyTicketEdits(tickets, ticketChanges) : tickets,
  };
}
