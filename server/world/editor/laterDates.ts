import {
  applyTicketChanges,
  countDays,
  DAY_MS,
  definedFields,
  getAllDatesForSeries,
  instantAtClock,
  isReversed,
  MultisessionChildEventBulkUpdateableFields,
  movePeriods,
  moveWholeRecurrence,
  newObjectId,
  quantityLeft,
  readClock,
  type TicketChanges,
} from '@/domain';
import type { Event, TicketType } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { laterDatesOf, moveTicket, seriesTicketIdOf, templateOf } from '../series/dates';
import type { Series, SeriesModel } from '../series/records';
import type { World } from '../world';
import type { DetailsEdit } from './edits';
import { admissionBy, moveTickets } from './editTickets';

/** An event as it shall be, and its tickets if they change. */
export type EditedEvent = { event: Event; tickets?: TicketType[] };

type Edit = { details: DetailsEdit; changes?: TicketChanges<{ id: Id }> };
/** The date that was edited, which the later ones follow: from the times that its organizer has `seen`. */
export type Example = Edit & { before: Event; seen: Event; after: Event; tickets?: TicketType[] };

// The list has `passwordEnabled` under another name. Without it, later dates would get a password and stay open to all.
const isShared = (field: string) =>
  MultisessionChildEventBulkUpdateableFields.has(field === 'passwordEnabled' ? 'passwordProtected' : field);

/** Of these groups the later dates take all fields if one has changed: they may lack what this date had already. */
const TOGETHER: (keyof Event)[][] = [
  ['passwordEnabled', 'password'],
  ['venue', 'location', 'timezone'],
  ['flyer', 'flyerBlurHash', 'flyerPalette'],
];

/** The editor switches these off for a ticket that needs an approval. */
const NOT_WITH_APPROVAL = ['isTransferable', 'availableForSaleVia', 'waitlistMetadata'];

const pick = <Item extends object>(item: Item, fields: string[]) =>
  Object.fromEntries(fields.map((field) => [field, item[field as keyof Item]])) as Partial<Item>;

/** What the later dates take over as it is. Their times are their own. */
function carriedFields({ details, after }: Example): Partial<Event> {
  const changed = Object.keys(definedFields(details)).filter((field) => isShared(field));
  const whole = TOGETHER.filter((group) => group.some((field) => changed.includes(field))).flat();
  const { startUtc, endUtc, ...fields } = pick(after, [...changed, ...whole]);
  return structuredClone(fields);
}

type Times = Pick<Event, 'startUtc' | 'endUtc' | 'timezone'>;

const clocksOf = ({ startUtc, endUtc, timezone }: Times) => ({
  start: readClock(startUtc, timezone),
  end: readClock(endUtc, timezone),
});

/**
 * Moves another date as the example was moved: by as many days, and to the same time of day. If only the start or only
 * the end differs, the other one stays, unless the date would then end before it begins.
 */
function carryTimes(date: Times, example: Example): Times {
  const { seen, after } = example;
  const { timezone = date.timezone } = carriedFields(example);
  const [own, from, to] = [date, seen, after].map(clocksOf);
  const staysInZone = timezone === date.timezone;
  const kept = {
    startUtc: staysInZone ? date.startUtc : instantAtClock(own.start, timezone),
    endUtc: staysInZone ? date.endUtc : instantAtClock(own.end, timezone),
    timezone,
  };
  const takesStart = from.start !== to.start;
  const takesEnd = from.end !== to.end;
  if (!takesStart && !takesEnd) return kept;

  const start = to.start + countDays(from.start, own.start) * DAY_MS;
  const startUtc = instantAtClock(start, timezone);
  const endUtc = instantAtClock(start + to.end - to.start, timezone);
  const changed = { ...kept, ...(takesStart && { startUtc }), ...(takesEnd && { endUtc }) };
  return changed.startUtc < changed.endUtc ? changed : { startUtc, endUtc, timezone };
}

/** What was done to this date's tickets is done to another date's, but never to their stock. */
function carryTickets(
  world: World,
  own: TicketType[],
  date: Event,
  { after: event, tickets = [] }: Example,
  changes: TicketChanges<{ id: Id }>,
) {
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
    const switchedOff = fields.approvalRequired ? NOT_WITH_APPROVAL : [];
    const changed = [...Object.keys(fields), ...switchedOff];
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
      edit: (known, { moved, changed }) => {
        const edited = { ...known, ...pick(moved, changed) };
        const { onSaleUtc, endSaleUtc, purchaseMin, purchaseLimit } = edited;
        const areLimitsReversed = !!purchaseMin && !!purchaseLimit && purchaseMin > purchaseLimit;
        // A later date keeps its own half of a pair, as long as the two fit together.
        return {
          ...edited,
          ...(isReversed(onSaleUtc, endSaleUtc) && pick(moved, ['onSaleUtc', 'endSaleUtc'])),
          ...(areLimitsReversed && pick(moved, ['purchaseMin', 'purchaseLimit'])),
        };
      },
    },
  );
}

function carry(world: World, date: SeriesModel, example: Example, move: typeof moveTickets = moveTickets): EditedEvent {
  const event: Event = { ...date.event, ...carriedFields(example), ...carryTimes(date.event, example) };
  const moved = move(date.tickets, date.event, event);
  const { changes } = example;
  return { event, tickets: changes ? carryTickets(world, moved ?? date.tickets, event, example, changes) : moved };
}

/** The later dates of the series as this edit would leave them. Nothing is stored. */
export const editLaterDates = (world: World, example: Example) =>
  laterDatesOf(world, example.before).map((event) =>
    carry(world, { event, tickets: ticketTypesOf(world, event._id) }, example),
  );

/** The series after the edit, for the dates that are yet to be added. */
export function editSeries(world: World, series: Series, example: Example): Series {
  const { eventTemplate, model, timezone } = series;
  const { recurrence } = eventTemplate;
  const move = (start: Date) =>
    carryTimes({ startUtc: start.toISOString(), endUtc: start.toISOString(), timezone }, example);
  const first = new Date(recurrence.startDate);
  const moved = move(first);
  const isMoved = moved.startUtc !== first.toISOString() || moved.timezone !== timezone;
  const last = isMoved ? getAllDatesForSeries(recurrence, timezone).at(-1) : undefined;
  return {
    ...series,
    timezone: moved.timezone,
    model: model && carryModel(world, model, example),
    eventTemplate: {
      ...templateOf({ ...eventTemplate, ...carriedFields(example) }),
      recurrence: last ? moveWholeRecurrence(recurrence, moved, move(last).startUtc) : recurrence,
    },
  };
}

function carryModel(world: World, model: SeriesModel, example: Example): SeriesModel {
  // `moveTickets` would keep the sale dates that were typed, but new dates count all periods from their own day.
  const { event, tickets = model.tickets } = carry(world, model, example, (own, from, to) =>
    own.map((ticket) => movePeriods(ticket, from, to)),
  );
  return { event: { ...event, ...admissionBy(tickets) }, tickets };
}
