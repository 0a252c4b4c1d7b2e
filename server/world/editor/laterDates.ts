import { TZDate } from '@date-fns/tz';
import {
  applyTicketChanges,
  DAY_MS,
  definedFields,
  MultisessionChildEventBulkUpdateableFields,
  newObjectId,
  quantityLeft,
  type TicketChanges,
} from '@/domain';
import type { Event, TicketType } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import { laterDatesOf, moveTicket, seriesTicketIdOf, templateOf } from '../series/dates';
import type { World } from '../world';
import { editDetails } from './editDetails';
import type { DetailsEdit } from './edits';

/** An event as it shall be, and its tickets if they change. */
export type EditedEvent = { event: Event; tickets?: TicketType[] };

type Edit = { details: DetailsEdit; changes?: TicketChanges<{ id: Id }> };

/** What the venue's clock shows, as milliseconds that know no clock change. */
const readClock = (instant: Instant, timezone: string) =>
  Date.parse(`${new TZDate(instant, timezone).toISOString().slice(0, 23)}Z`);

function instantAt(clock: number, timezone: string): Instant {
  const shown = new Date(clock);
  const day = [shown.getUTCFullYear(), shown.getUTCMonth(), shown.getUTCDate()] as const;
  const time = [shown.getUTCHours(), shown.getUTCMinutes(), shown.getUTCSeconds(), shown.getUTCMilliseconds()] as const;
  return new Date(+new TZDate(...day, ...time, timezone)).toISOString();
}

function hoursOf({ startUtc, endUtc, timezone }: Event) {
  const [start, end] = [readClock(startUtc, timezone), readClock(endUtc, timezone)];
  const midnight = start - (start % DAY_MS);
  return { midnight, start: start - midnight, end: end - midnight };
}

/** A later date moves by the same hours, on its own day. */
function moveHours(date: Event, before: Event, after: Event, timezone: string) {
  const [own, from, to] = [date, before, after].map(hoursOf);
  // A start that was only pushed past midnight takes the later ones past it too.
  const days = to.midnight - from.midnight;
  const isSameNight = Math.abs(days + to.start - from.start) < DAY_MS / 2;
  const midnight = own.midnight + (isSameNight ? days : 0);
  return {
    startUtc: instantAt(midnight + own.start + to.start - from.start, timezone),
    endUtc: instantAt(midnight + own.end + to.end - from.end, timezone),
  };
}

// The list has `passwordEnabled` under another name. Without it, later dates would get a password and stay open to all.
const isShared = (field: string) =>
  MultisessionChildEventBulkUpdateableFields.has(field === 'passwordEnabled' ? 'passwordProtected' : field);

function carryDetails(world: World, date: Event, before: Event, after: Event, edit: DetailsEdit) {
  const shared: DetailsEdit = Object.fromEntries(Object.entries(edit).filter(([field]) => isShared(field)));
  if (shared.passwordEnabled) shared.password = after.password;
  const hours = moveHours(date, before, after, edit.timezone ?? date.timezone);
  return editDetails(world, date, { ...structuredClone(shared), ...hours });
}

/** What was done to this date's tickets is done to another date's, but never to their stock. */
function carryTickets(
  world: World,
  date: Event,
  { event, tickets = [] }: EditedEvent,
  changes: TicketChanges<{ id: Id }>,
) {
  const own = ticketTypesOf(world, date._id);
  const twinOf = (id?: Id) => {
    const ticket = id && world.ticketTypes.get(id);
    const seriesTicketId = ticket ? seriesTicketIdOf(ticket) : id;
    return own.find((twin) => seriesTicketIdOf(twin) === seriesTicketId)?.id;
  };
  const carry = ({ id, ...change }: { id: Id; after?: Id }) => {
    const edited = tickets.find((ticket) => ticket.id === id);
    if (!edited) return [];
    const { after, quantityAvailable, quantityTaken, ...fields }: Partial<TicketType> & { after?: Id } = change;
    const moved = moveTicket(edited, event, date);
    const changed = Object.fromEntries(Object.keys(fields).map((field) => [field, moved[field as keyof TicketType]]));
    return { id: twinOf(id) ?? newObjectId(), after: twinOf(after) ?? after, moved, changed };
  };

  return applyTicketChanges(
    own,
    {
      added: changes.added.flatMap(carry),
      changed: changes.changed.flatMap(carry),
      removed: changes.removed.flatMap((id) => twinOf(id) ?? []),
    },
    {
      add: ({ id, moved }): TicketType => ({
        ...moved,
        ...{ id, eventId: date._id, quantityAvailable: quantityLeft(moved), quantityTaken: 0 },
      }),
      edit: (known, { changed }) => ({ ...known, ...changed }),
    },
  );
}

/** The later dates of the series as this edit would leave them. Nothing is stored. */
export const editLaterDates = (world: World, before: Event, after: EditedEvent, { details, changes }: Edit) =>
  laterDatesOf(world, before).map((date): EditedEvent => {
    const event = carryDetails(world, date, before, after.event, details);
    return { event, tickets: changes && carryTickets(world, event, after, changes) };
  });

/** Dates that are yet to be added are later dates too. */
export function editTemplate(world: World, event: Event, edit: DetailsEdit) {
  const series = world.series.get(event.seriesId ?? '');
  if (series) Object.assign(series.eventTemplate, templateOf({ ...series.eventTemplate, ...definedFields(edit) }));
}
