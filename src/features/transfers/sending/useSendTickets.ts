import { useNavigation } from 'expo-router';
import { useInviteAccount } from '@/services/api/data/useInviteAccount';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import type { AddressedTickets } from '@/shell/navigation/params/transferSteps';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

export const sentTitle = (count: number) =>
  count === 1 ? 'Your ticket is on its way' : 'Your tickets are on their way';

const useTransferTickets = ({ onError }: { onError: (error: unknown) => void }) =>
  useWrite(trpc.order.transfer.transferTickets.mutationOptions({ onError }), {
    changes: 'ordersChanged',
  });

/** Invites a number that has no account, then sends the tickets. One press counts until the last answer. */
export function useSendTickets(tickets: AddressedTickets, onSent: () => void) {
  const navigation = useNavigation();
  const { showFailure, showToast } = useToast();
  const { run, isRunning } = useOneAtATime();
  const invitation = useInviteAccount({ onError: (error) => showFailure(error, 'Failed to invite user') });
  const transfer = useTransferTickets({ onError: (error) => showFailure(error, 'Failed to transfer tickets') });

  async function send() {
    const { accountId } =
      tickets.needsInvite === 'true'
        ? await invitation.mutateAsync({ phone: tickets.phoneNumber, invitedFrom: 'ticketTransfers' })
        : tickets;
    const { orderId, itemIds } = tickets;
    await transfer.mutateAsync({ orderId, recipientAccountId: accountId, orderItems: itemIds });
    // Who has left the screen is not pulled back.
    if (navigation.isFocused()) onSent();
    else showToast({ type: 'success', title: sentTitle(itemIds.length) });
  }

  // Each of the two writes has told of its own failure.
  return { send: () => void run(() => send().catch(() => {})), isSending: isRunning };
}
