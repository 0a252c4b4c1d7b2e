import { saidOnce } from '@/services/api/saidOnce';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

export const useReportEvent = (options?: Parameters<typeof trpc.events.reportEvent.mutationOptions>[0]) =>
  useWrite(saidOnce(trpc.events.reportEvent.mutationOptions(options)), { changes: 'nothing' });

/** What was written about this event, if it did not get through: the sheet had gone by then. */
export function getUnsentReport(eventId: string) {
  const { status, variables } =
    queryClient.getMutationCache().findAll({ mutationKey: trpc.events.reportEvent.mutationKey() }).at(-1)?.state ?? {};
  const report = variables as RouterInputs['events']['reportEvent'] | undefined;
  return status === 'error' && report?.eventId === eventId && report.explanation ? report : undefined;
}
