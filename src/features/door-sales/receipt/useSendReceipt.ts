import { useInviteAccount } from '@/services/api/data/useInviteAccount';
import { DOOR_CALL } from '@/services/api/doorCalls';
import { saidOnce } from '@/services/api/saidOnce';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import type { TapToPayReceiptInfo } from '../payment/readerPayment';
import type { Address } from './useEmailOrPhoneForm';

export interface Receipt {
  receiptStyle: 'success' | 'error';
  eventId: string;
  orderId?: string;
  orderAccountName?: string;
  orderTotal: number;
  currencySymbol: string;
  tapToPayReceiptInfo?: TapToPayReceiptInfo;
  onSentSuccess: () => void;
  onSentError?: () => void;
}

const { updateTapToPayOrder, sendEmailReceipt } = trpc.tapToPay;

const useUpdateTapToPayOrder = (options: Parameters<typeof updateTapToPayOrder.mutationOptions>[0]) =>
  useWrite(updateTapToPayOrder.mutationOptions({ ...DOOR_CALL, ...options }), {
    changes: ({ eventId }) => ({ soldAtTheDoor: { eventId } }),
  });

const useSendEmailReceipt = (options: Parameters<typeof sendEmailReceipt.mutationOptions>[0]) =>
  useWrite(saidOnce(sendEmailReceipt.mutationOptions({ ...DOOR_CALL, ...options })), { changes: 'nothing' });

export function parseAccountName(name: string): { firstName: string; lastName?: string } {
  const [firstName, ...rest] = name.trim().split(' ');
  return rest.length ? { firstName, lastName: rest.join(' ') } : { firstName };
}

/** Gives the order to the buyer's account, which makes the server send its receipt. A failed order gets a mail. */
export function useSendReceipt(receipt: Receipt) {
  const { eventId, orderId, orderAccountName, orderTotal, currencySymbol, tapToPayReceiptInfo } = receipt;
  const { showToast, showFailure } = useToast();

  const fail = (title: string) => (error: unknown) => {
    showFailure(error, title);
    receipt.onSentError?.();
  };
  const invitation = useInviteAccount({
    ...DOOR_CALL,
    onError: (error) => showFailure(error, 'Error sending receipt'),
  });
  const update = useUpdateTapToPayOrder({
    onSuccess: () => haptic('success'),
    onError: fail('Error sending receipt'),
  });
  const failureMail = useSendEmailReceipt({
    onSuccess() {
      showToast({ type: 'success', title: 'Failure Receipt Sent' });
      receipt.onSentSuccess();
    },
    onError: fail('Error Sending Receipt'),
  });

  async function sendOrderReceipt(address: Address) {
    if (!orderId) return showToast({ type: 'error', title: 'No order id available', subtitle: 'Please try again' });
    const name = orderAccountName ? parseAccountName(orderAccountName) : {};
    const { accountId } = await invitation.mutateAsync({ ...address, ...name, invitedFrom: 'doorSales' });
    await update.mutateAsync({ orderId, eventId, updates: { accountId, tapToPayReceiptInfo } });
  }

  async function sendFailureReceipt({ email }: Address) {
    if (!email) return showToast({ type: 'error', title: 'Please enter an email address' });
    const sale = { eventId, orderTotal, currencySymbol, tapToPayReceiptInfo };
    await failureMail.mutateAsync({ ...sale, email, receiptStyle: 'error' });
  }

  const send = receipt.receiptStyle === 'success' ? sendOrderReceipt : sendFailureReceipt;
  return {
    isSent: update.isSuccess || failureMail.isSuccess,
    send: (address: Address) => send(address).catch(() => {}), // a toast tells of a failure
  };
}
