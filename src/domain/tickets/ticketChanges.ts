import { MAX_TICKET_QUANTITY } from './ticketPresets';

/** What one person has done to the ticket types of an event, whatever others do to them meanwhile. */
export interface TicketChanges<Change, Added = Change> {
  /** New ticket types as a whole. `after` is the older one that each follows; at the top of the list there is none. */
  added: (Added & { after?: string })[];
  /** Ids with the changed fields alone. */
  changed: Change[];
  removed: string[];
}

type Identified = { id?: string };

interface Making<Ticket, Change, Added> {
  add: (ticket: Added) => Ticket;
  edit: (known: Ticket, change: Change | Added) => Ticket;
}

/** An added ticket type may be there already: it was sent before, and the answer got lost. */
export function applyTicketChanges<Ticket extends Identified, Change extends Identified, Added extends Identified>(
  tickets: Ticket[],
  { added, changed, removed }: TicketChanges<Change, Added>,
  { add, edit }: Making<Ticket, Change, Added>,
) {
  const placeOf = (list: Identified[], id?: string) => (id ? list.findIndex((ticket) => ticket.id === id) : -1);
  const changes = [...changed, ...added];
  const edited = tickets
    .filter(({ id }) => !id || !removed.includes(id))
    .map((ticket) => {
      const change = changes[placeOf(changes, ticket.id)];
      return change ? edit(ticket, change) : ticket;
    });

  const end = edited.length;
  // Going from the last to the first keeps the order of new ones that follow the same ticket type.
  for (const ticket of added.filter(({ id }) => placeOf(tickets, id) < 0).reverse()) {
    const place = placeOf(edited, ticket.after);
    edited.splice(!ticket.after ? 0 : place < 0 ? end : place + 1, 0, add(ticket));
  }
  return edited;
}

type Quantity = { quantityAvailable?: number; quantityTaken?: number };

/** `quantityTaken` were sold when the quantity was typed: only later sales come off it, however often it is saved. */
export function quantityLeft({ quantityAvailable = MAX_TICKET_QUANTITY, quantityTaken = 0 }: Quantity, taken = 0) {
  if (quantityAvailable === MAX_TICKET_QUANTITY) return MAX_TICKET_QUANTITY;
  return Math.max(0, quantityAvailable + quantityTaken - taken);
}
