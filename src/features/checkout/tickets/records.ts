import type { Control } from 'react-hook-form';
import type { RouterOutputs } from '@/services/api/trpc';

export type SaleList = RouterOutputs['events']['getEventTickets'];
export type TicketGroup = SaleList['ticketGroups'][number];
export type EventTicket = TicketGroup['tickets'][number];

/** How many tickets of each type somebody wants, by the type's id. */
export type TicketQuantities = Record<string, number>;
export type TicketsControl = Control<TicketQuantities>;
