import type { FormTicket } from '@/domain/tickets/formTicket';

/** What every input of the ticket editor gets. A change is merged into the newest ticket; an absent value clears. */
export interface TicketInputProps {
  ticket: FormTicket;
  onChangeTicket: (change: Partial<FormTicket>) => void;
}

/** The event that sells the ticket. */
export interface TicketEvent {
  eventId: string;
  groupId?: string;
  currencySymbol: string;
  isMultiSession: boolean;
  startUtc?: string;
  endUtc?: string;
  timezone?: string;
}
