import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.ticketScanner.login.mutationOptions>[0];

export const useLoginWithTicketScannerPin = (options?: Options) =>
  useWrite(trpc.ticketScanner.login.mutationOptions(options), {
    changes: 'nothing',
  });
