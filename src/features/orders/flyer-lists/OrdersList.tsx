import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, type ViewStyle } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { DeprecatedNewOrderCardWithCallouts } from '@/features/order-look/DeprecatedNewOrderCardWithCallouts';
import { Until } from '@/features/order-look/Until';
import { usePendingTicketPresses } from '@/features/order-look/usePendingTicketPresses';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { Column } from '@/ui/foundation/layout/stacks';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { IncomingTransferBanners, type IncomingTransfers } from '../lists/IncomingTransferBanners';
import type { ListPages } from '../lists/listPropsOf';
import { OrdersListEmptyComponent } from '../lists/OrdersListEmptyComponent';

export interface OldOrdersListProps extends ListPages {
  orders?: readonly AccountOrder[];
  screenWidth: number;
  onOpenOrder: (order: AccountOrder) => void;
  listHeaderStyle: ViewStyle;
}

interface Props extends OldOrdersListProps {
  incoming: IncomingTransfers;
}

/** Large flyers, each with the time that is left. */
export function OrdersList({
  orders,
  refetch,
  screenWidth,
  onOpenOrder,
  isLoading,
  listHeaderStyle,
  incoming,
  ...pages
}: Props) {
  useTrackBanners(incoming.transfers?.length);
  const returnsGate = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING });
  const { openTransfers, openReturns } = usePendingTicketPresses();
  return (
    <VexoInfiniteList
      {...pages}
      inPageUsingCustomHeader
      scrollToTopOnTabPress
      data={orders}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item: order }) => (
        <Column>
          <Until order={order} />
          <DeprecatedNewOrderCardWithCallouts
            order={order}
            height={screenWidth}
            cutoutColor={Colors.black}
            hideQrCode={!order.showQRCode}
            ticketReturnsFeatureFlagEnabled={returnsGate.value}
            onPress={() => onOpenOrder(order)}
            onPendingTransferCalloutPress={() => openTransfers(order)}
            onPendingTicketReturnsCalloutPress={() => openReturns(order)}
          />
        </Column>
      )}
      gap={Spacing.XXL}
      drawDistance={2 * screenWidth}
      onEndReachedThreshold={2}
      loading={isLoading}
      refresh={refetch}
      ListHeaderComponent={<IncomingTransferBanners {...incoming} style={listHeaderStyle} />}
      EmptyComponent={<OrdersListEmptyComponent />}
      FetchingNextPageComponent={<ActivityIndicator size="small" color={Colors.white} />}
      contentContainerStyle={{ paddingHorizontal: Spacing.S }}
    />
  );
}

/** Analytics get only the number of banners: the ids of the senders' orders are their tickets. */
function useTrackBanners(numTransfers?: number) {
  const { trackEvent } = useMixpanel();
  const track = useEffectEvent(trackEvent);
  useEffect(() => {
    if (numTransfers === undefined) return;
    void track({
      eventName: 'Mobile- Ticket Transfer Banners View - Orders Page',
      mixpanelEventParams: { numTransfers },
    });
  }, [numTransfers]);
}
