import { newObjectId } from '@/domain/ids';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

/** How much of a name a copy takes over: of the 100 characters allowed, the copy's own ending takes seven. */
const MAX_COPIED_NAME = 93;

/** A new ticket gets its id at once: sent again without one it would become another ticket. */
export function useEditTickets(tickets: EditorTicket[], setTickets: (tickets: EditorTicket[]) => void) {
  const { showToast } = useToast();

  const write = (next: EditorTicket[]) => {
    setTickets(next);
    haptic('success');
  };

  const deleteTicket = (index: number) => {
    if (tickets.length > 1) return write(tickets.filter((_, place) => place !== index));
    haptic('error');
    showToast({ type: 'warning', title: 'Sorry! You need at least one ticket' }, 2000);
  };

  const duplicateTicket = (source: number) => {
    const { id, quantityTaken, activeWaitlistedTicketsCount, activeTicketReleasesCount, ...fields } = tickets[source];
    const ticket = { ...fields, id: newObjectId(), name: `${fields.name.slice(0, MAX_COPIED_NAME)} (Copy)` };
    const index = source + 1;
    write([...tickets.slice(0, index), ticket, ...tickets.slice(index)]);
    return { ticket, index };
  };

  const editTicket = ({ id = newObjectId(), ...fields }: EditorTicket, index: number | null) => {
    const ticket = { ...fields, id };
    write(index === null ? [...tickets, ticket] : tickets.map((known, place) => (place === index ? ticket : known)));
  };

  return { deleteTicket, duplicateTicket, editTicket };
}
