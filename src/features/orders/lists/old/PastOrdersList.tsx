import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedNewOrderCard } from '@/features/order-look/DeprecatedNewOrderCard';
import { VexoList } from '@/ui/foundation/layout/VexoList';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OrdersListEmptyComponent } from '../../timeline/OrdersListEmptyComponent';
import type { OldOrdersListProps } from './OrdersList';

/** A few flat flyers, and more on request. */
export function PastOrdersList({
  orders,
  refetch,
  screenWidth,
  onOpenOrder,
  isLoading,
  listHeaderStyle,
  ...pages
}: OldOrdersListProps) {
  return (
    <VexoList
      data={orders}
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
      loading={isLoading}
      refresh={refetch}
      EmptyComponent={<OrdersListEmptyComponent />}
      ListFooterComponent={<ShowMore {...pages} />}
      contentContainerStyle={listHeaderStyle}
    />
  );
}

type Pages = Pick<OldOrdersListProps, 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage'>;

function ShowMore({ hasNextPage, isFetchingNextPage, fetchNextPage }: Pages) {
  const [wasPressed, setWasPressed] = useState(false);
  const showMore = () => {
    setWasPressed(true);
    fetchNextPage();
  };
  return (
    <View style={{ alignItems: 'center', padding: Spacing.XXL }}>
      {isFetchingNextPage && <ActivityIndicator size="small" color={Colors.white} />}
      {hasNextPage && !isFetchingNextPage && <LegacyChip active title="Show More" onPress={showMore} />}
      {!hasNextPage && wasPressed && <Header variants={['h5', 'grey', 'center']}>No more tickets to show</Header>}
    </View>
  );
}
