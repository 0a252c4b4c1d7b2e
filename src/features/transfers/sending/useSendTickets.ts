import { useMutation } from '@tanstack/react-query';
import { useInviteAccount } from '@/services/api/data/useInviteAccount';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import type { AddressedTickets } from '@/shell/navigation/params/orders/transferTicketsParams';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

const useTransferTickets = ({ onError }: { onError: (error: unknown) => void }) =>
  useMutation(
    trpc.order.transfer.transferTickets.mutationOptions({ onSuccess: () => void happened('ordersChanged'), onError }),
  );

/** Invites a number that has no account, then sends the tickets. One press counts until the last answer. */
export function useSendTickets(tickets: AddressedTickets, onSent: () => void) {
  const { showFailure } = useToast();
  const { run, isRunning } = useOneAtATime();
  const invitation = useInviteAccount({ onError: (error) => showFailure(error, 'Failed to invite user') });
  const transfer = useTransferTickets({ onError: (error) => showFailure(error, 'Failed to transfer tickets') });

  async function send() {
    const { accountId } =
      tickets.needsInvite === 'true'
        ? await invitation.mutateAsync({ phone: tickets.phoneNumber, invitedFrom: 'ticketTransfers' })
        : tickets;
    const sending = { orderId: tickets.orderId, recipientAccountId: accountId, orderItems: tickets.itemIds };
    // Called only while the screen is there: who has left it is not pulled back.
    await transfer.mutateAsync(sending, { onSuccess: onSent });
  }

  // Each of the two has told of its own failure.
  return { send: () => void run(() => send().catch(() => {})), isSending: isRunning };
}
