import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

export const useReportEvent = (options?: Parameters<typeof trpc.events.reportEvent.mutationOptions>[0]) =>
  useMutation(trpc.events.reportEvent.mutationOptions(options));
