import type { ReactElement } from 'react';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import { FeatureFlag } from '@/domain/featureFlags';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { OrderCard, type OrderCardProps } from '@/features/order-look/OrderCard';
import { usePendingTicketPresses } from '@/features/order-look/usePendingTicketPresses';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ListPages } from '../lists/listPropsOf';
import { OrdersListEmptyComponent } from '../lists/OrdersListEmptyComponent';
import { TimelineList } from './TimelineList';

interface Props extends ListPages {
  orders?: readonly AccountOrder[];
  onOpenOrder: (order: AccountOrder) => void;
  /** Latest date first. */
  reverseChronological?: boolean;
  listHeaderComponent?: ReactElement;
  screenWidth: number;
  topInset?: number;
  overridingOrderCardProps?: Partial<OrderCardProps>;
}

const getOrderDate = ({ startUtc, timezone }: AccountOrder) => formatDate(dateInZone(startUtc, timezone), 'YYYY-MM-DD');
const getOrderKey = ({ _id }: AccountOrder) => `order-${_id}`;

export function TimelineOrdersList({
  orders,
  onOpenOrder,
  listHeaderComponent,
  overridingOrderCardProps,
  ...list
}: Props) {
  const returnsGate = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING });
  const { openTransfers, openReturns } = usePendingTicketPresses();

  return (
    <TimelineList
      {...list}
      items={orders}
      getItemDate={getOrderDate}
      getItemKey={getOrderKey}
      ListHeaderComponent={listHeaderComponent}
      EmptyComponent={<OrdersListEmptyComponent />}
      renderItem={(order) => (
        <OrderCard
          order={order}
          cutoutColor={Colors.black}
          ticketReturnsFeatureFlagEnabled={returnsGate.value}
          onPress={() => onOpenOrder(order)}
          onPendingTransferPress={() => openTransfers(order)}
          onPendingReturnPress={() => openReturns(order)}
          {...overridingOrderCardProps}
        />
      )}
    />
  );
}
