import { useEffect, useEffectEvent, useState } from 'react';
import {
  type TicketTransfer,
  useGetIncomingPendingTransferOrders,
  useGetTransferredOrder,
} from '@/features/order-data/ticketTransfers';
import { TicketTransferSheet } from '@/features/transfers/TicketTransferSheet';
import { alert } from '@/platform/dialogs/alert';
import { explainFailure, getErrorCode } from '@/services/api/errors';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The incoming transfer that the route names. */
export function useTransferSheet() {
  const { transfer: transferId, clickedOnTicketTransferBanner } = useAccountOrderSearchParams();
  const { resetOrdersUrlParams } = useNavigateToOrders();
  const { incomingTicketTransferOrders, refetch: refetchBanners } = useGetIncomingPendingTransferOrders();
  const { data, error, refetch } = useGetTransferredOrder(
    { transferId: transferId ?? '', transferRole: 'receiver', status: 'pending' },
    { enabled: !!transferId, staleTime: 0 },
  );
  const found = data?.transfer ?? incomingTicketTransferOrders?.find(({ _id }) => _id === transferId);
  // An answered transfer leaves the list while its sheet still says how it ended.
  const [shown, setShown] = useState<TicketTransfer>();
  const transfer = found ?? (shown?._id === transferId ? shown : undefined);
  if (transfer !== shown) setShown(transfer);

  useAppHasEnteredFromBackground({
    onEntered() {
      if (transferId) void refetch();
    },
  });

  const { showFailure } = useToast();
  const router = useSafeRouter();
  const sayWhy = useEffectEvent((failure: unknown) => {
    if (transfer) return;
    if (getErrorCode(failure) !== 'FORBIDDEN') return showFailure(failure, "Couldn't get transferred ticket");
    // The tickets were sent to a number that this account hasn't confirmed.
    alert('Confirm your number', explainFailure(failure), [
      { text: 'Not now', style: 'cancel', onPress: resetOrdersUrlParams },
      {
        text: 'Confirm',
        onPress: () =>
          router.push(
            { pathname: '/account/accountSettings/changePhone', params: { transfer: transferId } },
            { withAnchor: true },
          ),
      },
    ]);
  });
  useEffect(() => {
    if (error) sayWhy(error);
  }, [error]);

  function close() {
    resetOrdersUrlParams();
    if (transfer?.status !== 'pending') void refetchBanners();
  }

  return (
    transfer && (
      <TicketTransferSheet
        key={transfer._id}
        isOpen
        ticketTransfer={transfer}
        clickedOnTicketTransferBanner={clickedOnTicketTransferBanner}
        onClose={close}
      />
    )
  );
}
