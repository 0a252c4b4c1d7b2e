import type { Control } from 'react-hook-form';

/** How many tickets of each type somebody wants, by the type's id. */
export type TicketQuantities = Record<string, number>;
export type TicketsControl = Control<TicketQuantities>;
