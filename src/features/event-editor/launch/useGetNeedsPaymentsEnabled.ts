import { useWatch } from 'react-hook-form';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer/useCreateEventSearchParams';

/** Whether the event sells tickets for an organization that can't take payments yet. Unknown while it loads. */
export function useGetNeedsPaymentsEnabled(control: EventVisualsControl) {
  const { groupId } = useCreateEventSearchParams();
  const { data, isLoading } = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const tickets = useWatch({ control, name: 'tickets' });
  const hasPaidTicket = tickets?.some(({ price }) => price > 0) ?? true;
  return { requiresPaymentsEnabled: hasPaidTicket && !data?.group.canAcceptPayments, isLoading };
}
