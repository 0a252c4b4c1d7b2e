import { View } from 'react-native';
import { useGetIncomingPendingTransferOrders } from '@/features/transfers/useGetIncomingPendingTransferOrders';
import { useDebouncedValue } from '@/shell/text/useDebouncedValue';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { OrdersTabProps } from '../page/OrdersTabs';
import { ActionSheet } from '../sheet/ActionSheet';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useGetUpcomingOrders } from '../useGetAccountOrders';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { OrdersLoadError } from './OrdersLoadError';
import { OrdersList } from './old/OrdersList';
import { useGenerateIncomingTransferAction } from './useGenerateIncomingTransferAction';

/** The next event first, below the tickets that others have sent. */
export function UpcomingOrders({ search, viewWidth, topInset, onOpenOrder, ...screen }: OrdersTabProps) {
  const { upcomingOrders, ...orders } = useGetUpcomingOrders({ search: useDebouncedValue(search) });
  const transfers = useGetIncomingPendingTransferOrders();
  const hasNewLook = useHasNewOrderLook();
  const { actions = [] } = useGenerateIncomingTransferAction(transfers.incomingTicketTransferOrders);

  const refetch = () =>
    Promise.allSettled([orders.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries?.()]);

  if (orders.isError && !upcomingOrders) return <OrdersLoadError onRetry={refetch} />;
  const list = {
    orders: upcomingOrders,
    refetch,
    screenWidth: viewWidth,
    onOpenOrder,
    isLoading: orders.isLoading || transfers.isLoading,
    isFetchingNextPage: orders.isFetchingNextPage,
    hasNextPage: orders.hasNextPage,
    fetchNextPage: orders.fetchNextPage,
    listHeaderComponent: (
      <View style={{ paddingTop: topInset, marginBottom: Spacing.M }}>
        {actions.length > 0 && <ActionSheet actions={actions} wrapperStyles={{ gap: Spacing.S }} />}
      </View>
    ),
  };
  if (hasNewLook) return <TimelineOrdersList {...list} />;
  return <OrdersList {...list} incomingTicketTransferOrders={transfers.incomingTicketTransferOrders} />;
}
