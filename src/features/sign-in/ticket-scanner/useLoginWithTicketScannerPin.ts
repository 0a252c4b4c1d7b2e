import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.ticketScanner.login.mutationOptions>[0];

export const useLoginWithTicketScannerPin = (options?: Options) =>
  useMutation(trpc.ticketScanner.login.mutationOptions(options));
