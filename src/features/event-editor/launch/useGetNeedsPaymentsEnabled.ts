import { useWatch } from 'react-hook-form';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';

/**
 * Whether the event sells tickets for an organization that can't take payments yet. Unknown while it loads and after a
 * failure: nobody who can sell is sent to the payout onboarding.
 */
export function useGetNeedsPaymentsEnabled(control: EventVisualsControl) {
  const { groupId } = useCreateEventSearchParams();
  const group = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const tickets = useWatch({ control, name: 'tickets' });
  const hasPaidTicket = tickets?.some(({ price }) => price > 0) ?? true;
  return {
    requiresPaymentsEnabled: hasPaidTicket && !group.data?.group.canAcceptPayments,
    isLoading: group.isLoading,
    failure: hasPaidTicket ? failureOf(group) : undefined,
  };
}
