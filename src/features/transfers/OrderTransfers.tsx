/*
 * Lists the transfers that were sent from one order. The route gives the order's id and perhaps a
 * status; the order is fetched by that id, and its matching transfers become the rows. Pressing a
 * card opens that transfer, and an empty list offers the way back.
 */
import { useHeaderHeight } from 'expo-router/react-navigation';
import { Ticket } from 'lucide-react-native';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToViewTransfer } from '@/shell/navigation/go/orders';
import { useOrderTransfersParams } from '@/shell/navigation/params/orders';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { DeprecatedCard } from './cards/DeprecatedCard';
import { transferCallout } from './cards/TransferInfoOverlay';
import { useSendersOrder } from './frame/useSendersOrder';

/** What has been sent from one order, a card for each transfer. */
export const OrderTransfers = () => (
  <RequireAccount>
    <NativeHeader headerTransparent />
    <TransferCards />
  </RequireAccount>
);

/**
 * Kept apart from OrderTransfers so that its hooks, the one that gets the order among them, run
 * inside RequireAccount and not beside it.
 */
function TransferCards() {
  const { orderId, statusFilter } = useOrderTransfersParams();
  const { trackOrderTransfersScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackOrderTransfersScreenView });
  const navigateToViewTransfer = useNavigateToViewTransfer();
  const { safeGoBack } = useSafeGoBack();
  // The header is transparent and lies over the page, so the list is padded by the header's height
  // to start below it.
  const headerHeight = useHeaderHeight();
  const { order, isFetching, failure } = useSendersOrder(orderId);
  // Without an order the whole chain gives undefined, which differs from the empty array of an
  // order where no transfer matches. Without a status filter every transfer stays. Each row
  // carries the order as well, because the card and its callout need both.
  const rows = order?.transfers.from
    .filter(({ status }) => !statusFilter || status === statusFilter)
    .map((transfer) => ({ order, transfer }));

  // The card gets the number of items in its transfer in place of the order's total: if 2 of 5
  // tickets were sent together, that is 2. The transfer's _id serves as the row's key and, with
  // the order's id, as the target of a press.
  return (
    <VexoList
      data={rows}
      keyExtractor={({ transfer }) => transfer._id}
      renderItem={({ item: { order, transfer } }) => (
        <DeprecatedCard
          order={order}
          totalItemsOverride={transfer.items.length}
          cutoutColor={GlobalColors.background}
          callout={transferCallout({
            order,
            recipient: transfer.recipientAccountData.accountIdentifier,
            transferItemIds: transfer.items,
          })}
          onPress={() => navigateToViewTransfer({ orderId, transferId: transfer._id })}
        />
      )}
      gap={Spacing.XL}
      failure={failure}
      loading={isFetching}
      numSkeleton={1}
      SkeletonComponent={<VexoLoader />}
      EmptyComponent={
        <ListEmptyPlaceholder
          visual={<Ticket size={40} color={Colors.grey} />}
          title="There are no pending transfers for this order"
          ctaText="Back to Orders"
          ctaHandler={safeGoBack}
          style={{ flexGrow: 1 }}
        />
      }
      tabBarAwareFooter={false}
      contentContainerStyle={{ paddingTop: headerHeight, paddingBottom: headerHeight, paddingHorizontal: Spacing.M }}
    />
  );
}
