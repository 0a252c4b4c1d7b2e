import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type RefundSheet = 'help' | 'request' | 'success' | 'alreadyRequested';

/** The way to a refund, one sheet after the other. */
export function useRefundRequest({ number: orderNumber }: Pick<AccountOrder, 'number'>) {
  const [openSheet, setOpenSheet] = useState<RefundSheet>();
  const { showFailure } = useToast();
  const { data: refundStatus, refetch } = useQuery(
    trpc.order.refund.getRefundRequestStatus.queryOptions({ orderNumber }),
  );
  const { mutate, isPending } = useMutation(
    trpc.order.refund.createRefundRequest.mutationOptions({
      onSuccess() {
        setOpenSheet('success');
        void refetch();
      },
      onError: (error) => showFailure(error, 'Failed to submit refund request'),
    }),
  );

  return {
    refundStatus,
    openSheet,
    isSubmitting: isPending,
    /** A sheet reports its close when it is gone, and by then the next one may be open. */
    close: (sheet: RefundSheet) => setOpenSheet((open) => (open === sheet ? undefined : open)),
    handleHelpPress: () => setOpenSheet(refundStatus?.exists ? 'alreadyRequested' : 'help'),
    handleRequestRefund: () => setOpenSheet('request'),
    handleSubmitRefund: (reason: string, notes: string) =>
      mutate({ orderNumber, reason, additionalNotes: notes || undefined }),
  };
}
