import type { RouterOutputs } from '@/services/api/trpc';

/** Tickets on their way from one account to another. */
export type TicketTransfer = RouterOutputs['order']['transfer']['getTransferredOrder']['transfer'];
