import { useWatch } from 'react-hook-form';
import {
  getPaidTicketPreset,
  isRsvpOnly,
  isTicketPreset,
  RSVP_TICKET_PRESET,
  startingPriceIn,
} from '@/domain/tickets/ticketPresets';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { useEventCurrency } from '@/features/ticket-editor/useEventCurrency';

export interface Checklist {
  hasCustomizedPageDesign: boolean;
  hasAddedEventDetails: boolean;
  hasCustomizedTickets: boolean;
}

/** How far the event has come. */
export function useGenerateChecklistItems(control: EventVisualsControl, isValid: boolean) {
  const [flyer, tickets = [], groupId] = useWatch({ control, name: ['flyer', 'tickets', 'groupId'] });
  const paidPreset = getPaidTicketPreset({ price: startingPriceIn(useEventCurrency(groupId)) });
  const checklistItems = [
    { title: 'Initiated event creation', isComplete: true },
    { title: 'Customize page design', isComplete: !!flyer },
    { title: 'Add event details', isComplete: isValid },
  ];
  return {
    progress: checklistItems.filter(({ isComplete }) => isComplete).length / checklistItems.length,
    isRSVPEvent: isRsvpOnly(tickets),
    hasPrices: tickets.some(({ price }) => price > 0),
    hasCustomizedPageDesign: !!flyer,
    hasAddedEventDetails: isValid,
    hasCustomizedTickets: tickets.some(
      (ticket) => !isTicketPreset(ticket, paidPreset) && !isTicketPreset(ticket, RSVP_TICKET_PRESET),
    ),
  };
}
