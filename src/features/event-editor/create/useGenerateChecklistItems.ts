import { useWatch } from 'react-hook-form';
import { isRsvpOnly, isTicketPreset, PAID_TICKET_PRESET, RSVP_TICKET_PRESET } from '@/domain/tickets/ticketPresets';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';

export interface Checklist {
  hasCustomizedPageDesign: boolean;
  hasAddedEventDetails: boolean;
  hasCustomizedTickets: boolean;
}

/** How far the event has come. */
export function useGenerateChecklistItems(control: EventVisualsControl, isValid: boolean) {
  const [flyer, tickets = []] = useWatch({ control, name: ['flyer', 'tickets'] });
  const checklistItems = [
    { title: 'Initiated event creation', isComplete: true },
    { title: 'Customize page design', isComplete: !!flyer },
    { title: 'Add event details', isComplete: isValid },
  ];
  return {
    progress: checklistItems.filter(({ isComplete }) => isComplete).length / checklistItems.length,
    isRSVPEvent: isRsvpOnly(tickets),
    hasCustomizedPageDesign: !!flyer,
    hasAddedEventDetails: isValid,
    hasCustomizedTickets: tickets.some(
      (ticket) => !isTicketPreset(ticket, PAID_TICKET_PRESET) && !isTicketPreset(ticket, RSVP_TICKET_PRESET),
    ),
  };
}
