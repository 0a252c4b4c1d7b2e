import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedNewOrderCard } from '@/features/order-look/DeprecatedNewOrderCard';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OrdersListEmptyComponent } from '../lists/OrdersListEmptyComponent';
import type { OldOrdersListProps } from './OrdersList';
import { ShowMore } from './ShowMore';

/** A few flat flyers, and more on request. */
export function PastOrdersList({
  orders,
  refetch,
  failure,
  screenWidth,
  onOpenOrder,
  isLoading,
  listHeaderStyle,
  search,
  ...pages
}: OldOrdersListProps) {
  return (
    <VexoList
      scrollToTopOnTabPress
      data={orders}
      search={search}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item: order }) => {
        const { backgroundColor, textColor } = calculateColorsForOrderCard(order);
        return (
          <DeprecatedNewOrderCard
            order={order}
            height={screenWidth / 2.5}
            cutoutColor={Colors.black}
            hideQrCode
            accentColor={backgroundColor}
            textColor={textColor}
            onPress={() => onOpenOrder(order)}
          />
        );
      }}
      gap={Spacing.L}
      failure={failure}
      loading={isLoading}
      refresh={refetch}
      EmptyComponent={<OrdersListEmptyComponent />}
      ListFooterComponent={<ShowMore {...pages} endText="No more tickets to show" />}
      contentContainerStyle={listHeaderStyle}
    />
  );
}
