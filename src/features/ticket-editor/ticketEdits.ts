import { saysTheSame } from '@/domain/objects';
import { formTicketSchema, type SavedTicket } from '@/domain/tickets/formTicket';
import { applyTicketChanges, quantityLeft, type TicketChanges } from '@/domain/tickets/ticketChanges';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';

type TicketEdit = Partial<EditorTicket>;
export type TicketEdits = TicketChanges<TicketEdit & { id: string }, EditorTicket>;

/** The fields that an organizer edits. All others come and go without their doing. */
const EDITED_FIELDS: (keyof EditorTicket)[] = Object.keys(formTicketSchema.shape) as (keyof SavedTicket)[];

/** A changed price leaves these unknown, until the server has computed them anew. */
const UNKNOWN_PRICES = { rawPrice: undefined, grossPrice: undefined, totalPrice: undefined };

/** The fields that differ from what the server has, or may have. */
export function findTicketEdit(ticket: EditorTicket, held: EditorTicket[]): TicketEdit | undefined {
  const fields = EDITED_FIELDS.filter((field) => held.some((known) => !saysTheSame(ticket[field], known[field])));
  if (!fields.length) return undefined;
  return {
    ...Object.fromEntries(fields.map((field) => [field, ticket[field] ?? null])),
    ...(fields.includes('quantityAvailable') && { quantityTaken: ticket.quantityTaken }),
  };
}

export function applyTicketEdit(known: EditorTicket, edit: TicketEdit): EditorTicket {
  const fields = EDITED_FIELDS.filter((field) => field in edit && !saysTheSame(edit[field], known[field]));
  return {
    ...known,
    // An edit says with null what it clears. In a ticket that field is absent.
    ...Object.fromEntries(fields.map((field) => [field, edit[field] ?? undefined])),
    ...(fields.includes('price') && UNKNOWN_PRICES),
    ...('quantityAvailable' in edit && { quantityAvailable: quantityLeft(edit, known.quantityTaken) }),
  };
}

/** What an organizer has done to the list, compared with each list that the server may have. */
export function findTicketEdits(
  tickets: EditorTicket[] = [],
  ...held: (EditorTicket[] | undefined)[]
): TicketEdits | undefined {
  const edits: TicketEdits = { added: [], changed: [], removed: [] };
  let after: string | undefined;
  for (const ticket of tickets) {
    const { id } = ticket;
    const twins = held.flatMap((list) => list?.find((known) => id && known.id === id) ?? []);
    if (!id || twins.length < held.length) {
      edits.added.push({ ...ticket, after });
      continue;
    }
    const edit = findTicketEdit(ticket, twins);
    if (edit) edits.changed.push({ ...edit, id });
    after = id;
  }
  const kept = tickets.map(({ id }) => id);
  edits.removed = held.flatMap((list = []) => list.flatMap(({ id }) => (id && !kept.includes(id) ? id : [])));
  return Object.values(edits).some((list) => list.length) ? edits : undefined;
}

export const applyTicketEdits = (tickets: EditorTicket[] = [], edits: TicketEdits) =>
  applyTicketChanges(tickets, edits, {
    add: ({ after: _, ...ticket }: EditorTicket & { after?: string }): EditorTicket => ticket,
    edit: applyTicketEdit,
  });
