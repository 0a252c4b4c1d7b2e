import { z } from 'zod';
import { eventTicketSchema, TicketWaitlistMetadataZodSchema } from '@/domain';
import { UpdateEventSchema } from '@/domain/eventEditing';
import { holdingCarts } from '../carts/holdings';
import { eventById } from '../events/events';
import type { Event, TicketType } from '../events/records';
import { newTicket, ticketTypesOf } from '../events/ticketTypes';
import { type Actor, demand } from '../groups/rights';
import { heldTickets } from '../guests/guests';
import { Refusal } from '../refusal';
import { canChangeStatus } from '../series/series';
import type { World } from '../world';

const waitlistSettings = TicketWaitlistMetadataZodSchema.extend({
  minsBeforeEventToStopOfferingToWaitlist: z.number().optional(),
  minsBeforeEventToStopJoiningWaitlist: z.number().optional(),
  minsBeforeEventToStopReturns: z.number().optional(),
  returnable: z.boolean().optional(),
});

/**
 * An organizer's edit. Unlike in the schema of the form, a quantity of 0 stays 0 here: saving a sold-out ticket must not
 * put it back on sale.
 */
export const eventEdit = UpdateEventSchema.omit({ recurrence: true, applyTo: true })
  .extend({
    tickets: z
      .array(
        eventTicketSchema.extend({
          quantityAvailable: z.int().min(0).optional(),
          waitlistMetadata: waitlistSettings.optional(),
        }),
      )
      .optional(),
  })
  .strict();
export type EventEdit = z.output<typeof eventEdit>;
type TicketEdit = NonNullable<EventEdit['tickets']>[number];

export function updateEvent(world: World, actor: Actor, { _id, tickets, status, ...fields }: EventEdit): Event {
  const event = eventById(world, _id);
  if (Object.keys(fields).length) demand(world, actor, 'edit_event_visuals', { event });
  if (tickets) demand(world, actor, 'edit_event_tickets', { event });
  if (status) demand(world, actor, 'edit_event_settings', { event });

  if (fields.name === '') throw new Refusal('BAD_REQUEST', 'Please give the event a name.');
  if (status && status !== event.status && !canChangeStatus(world, event)) {
    throw new Refusal('CONFLICT', 'People have tickets for this event, so its status can no longer be changed.');
  }
  if (fields.flyer !== undefined && fields.flyer !== event.flyer) event.flyerPalette = undefined;
  Object.assign(event, present(fields), status && { status });
  if (tickets) replaceTickets(world, event, tickets);
  return event;
}

type Present<Fields> = { [Name in keyof Fields]?: Exclude<Fields[Name], undefined> };
const present = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Present<Fields>;

/** Ticket types that are gone from the list go, unless somebody holds or buys one. */
function replaceTickets(world: World, event: Event, tickets: TicketEdit[]) {
  const held = new Set([
    ...heldTickets(world, event._id).map(({ ticketTypeId }) => ticketTypeId),
    ...holdingCarts(world, event._id).flatMap((cart) => cart.lines.map((line) => line.ticketTypeId)),
  ]);
  const kept = new Set(tickets.map(({ id }) => id));
  for (const { id } of ticketTypesOf(world, event._id)) {
    if (!kept.has(id) && !held.has(id)) world.ticketTypes.delete(id);
  }
  for (const edit of tickets) {
    const known = world.ticketTypes.get(edit.id);
    if (known && known.eventId !== event._id) throw new Refusal('CONFLICT', 'This ticket belongs to another event.');
    world.ticketTypes.set(edit.id, mergeTicket(event, edit, known));
  }
}

function mergeTicket(event: Event, edit: TicketEdit, known = newTicket(event._id, edit.id)): TicketType {
  const { rawPrice, grossPrice, totalPrice, ticketLink, validity, waitlistMetadata, ...fields } = edit;
  return {
    ...known,
    ...present(fields),
    validity: validity && { validAfter: validity.validAfter ?? null, validBefore: validity.validBefore ?? null },
    waitlistMetadata: waitlistMetadata && { ...known.waitlistMetadata, ...waitlistMetadata },
  };
}
