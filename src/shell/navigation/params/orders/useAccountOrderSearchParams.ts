import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({
    accountOrderId: z.string().optional(),
    eventId: z.string().optional(),
    transfer: z.string().optional(),
    clickedOnTicketTransferBanner: z
      .string()
      .optional()
      .transform((value) => value === 'true'),
  }),
  'Invalid account order search params',
);

export const useAccountOrderSearchParams = () => useRouteParams(read);
