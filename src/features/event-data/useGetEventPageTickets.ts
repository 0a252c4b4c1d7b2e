import { useQuery } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type SaleList = RouterOutputs['events']['getEventTickets'];
export type TicketGroup = SaleList['ticketGroups'][number];
export type TicketOnSale = TicketGroup['tickets'][number];
type Input = Omit<RouterInputs['events']['getEventTickets'], 'availabilityFilter'>;

const { getEventTickets } = trpc.events;

/** What an event sells on its page. */
export const useGetEventPageTickets = (input: Input, options?: QueryChoices) =>
  useQuery(getEventTickets.queryOptions({ ...input, availabilityFilter: 'event_page' }, options));

/** Makes stale what an event sells on its page, under every ticket password. */
export const useInvalidateEventPageTickets = () => (eventId: string) =>
  happened('ticketsOnSaleChanged', { eventId, availabilityFilter: 'event_page' });

/** What an event sells at its door. */
export const useGetInPersonPaymentsTickets = (input: Input, options?: QueryChoices) =>
  useQuery(getEventTickets.queryOptions({ ...input, availabilityFilter: 'tap_to_pay' }, options));
