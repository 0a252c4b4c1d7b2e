import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { saidOnce } from '@/services/api/saidOnce';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type RefundSheet = 'help' | 'request' | 'success' | 'alreadyRequested';

/** The way to a refund, one sheet after the other. */
export function useRefundRequest(order: { number?: AccountOrder['number'] | string }) {
  const orderNumber = Number.parseInt(String(order.number), 10) || 0;
  const [openSheet, setOpenSheet] = useState<RefundSheet>();
  const { showFailure, showToast } = useToast();
  const { data: refundStatus } = useQuery(
    trpc.order.refund.getRefundRequestStatus.queryOptions({ orderNumber }, { enabled: !!orderNumber }),
  );
  const { mutate, isPending } = useWrite(
    saidOnce(
      trpc.order.refund.createRefundRequest.mutationOptions({
        onSuccess() {
          if (openSheet === 'request') setOpenSheet('success');
          else showToast({ type: 'success', title: 'Request Submitted' });
        },
        onError: (error) => showFailure(error, 'Failed to submit refund request'),
      }),
    ),
    { changes: 'refundRequested' },
  );

  return {
    refundStatus,
    openSheet,
    isSubmitting: isPending,
    /** A sheet reports its close when it is gone, and by then the next one may be open. */
    close: (sheet: RefundSheet) => setOpenSheet((open) => (open === sheet ? undefined : open)),
    handleHelpPress: () => setOpenSheet(refundStatus?.exists ? 'alreadyRequested' : 'help'),
    handleRequestRefund: () => setOpenSheet('request'),
    handleSubmitRefund(reason: string, notes: string) {
      if (orderNumber) mutate({ orderNumber, reason, additionalNotes: notes || undefined });
      else showToast({ type: 'error', title: 'Invalid order', subtitle: 'Unable to process refund request' });
    },
  };
}
