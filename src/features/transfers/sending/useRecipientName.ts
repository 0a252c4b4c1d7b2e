import { fullName } from '@/domain/accounts/fullName';
import { useGetAccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import type { AddressedTickets } from '@/shell/navigation/params/transferSteps';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';

/** Who really gets the tickets. The name in the address doesn't count: a link could put a friend's beside any id. */
export function useRecipientName(tickets: AddressedTickets) {
  const accountId = tickets.needsInvite === 'false' ? tickets.accountId : '';
  const query = useGetAccountPublicProfile({ accountId }, { enabled: tickets.needsInvite === 'false' });
  const profile = query.data?.accountPublicProfile;
  const name = profile && fullName(profile);
  return { recipient: tickets.needsInvite === 'true' ? tickets.phoneNumber : name, failure: failureOf(query) };
}
