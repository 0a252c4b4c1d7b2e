import { View } from 'react-native';
import { useMapPicker } from '@/features/event-look/useMapPicker';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ActionSheet } from '../actions/ActionSheet';
import type { OrderSheetOptions } from '../actions/actionParts';
import { usePrimaryActions } from '../actions/usePrimaryActions';
import { useSecondaryActions } from '../actions/useSecondaryActions';
import { RefundSheets } from '../refund/RefundSheets';
import { useRefundRequest } from '../refund/useRefundRequest';
import { DeprecatedOrderSheetCard } from './DeprecatedOrderSheetCard';
import { OrderQRCodeCard } from './OrderQRCodeCard';
import { OrderReceiptDetails } from './OrderReceiptDetails';

interface Props {
  order: AccountOrder;
  dismissBottomSheet: () => void;
  ticketReturnsFeatureFlagEnabled: boolean;
  cancelRsvpFeatureFlagEnabled: boolean;
  newOrderCardStyleFeatureFlagEnabled: boolean;
}

const SIDES = 32;
/** On a wide window the card stays in sight as a whole. */
const MAX_CARD_HEIGHT = 420;

/** One order: its code, what can be done with it, what it cost. */
export function OrderBottomSheetContent({ order, dismissBottomSheet, ...gates }: Props) {
  const window = useDimensions();
  const { size, onLayout } = useComponentSize();
  const [lng = 0, lat = 0] = order.coordinates ?? [];
  const { openMapPicker } = useMapPicker({ location: { lat, lng }, address: order.location });
  const { primaryActionButtons, secondaryActionButtons } = useGetOrderSheetActionButtons({
    order,
    dismissModal: dismissBottomSheet,
    onGetDirections: openMapPicker,
    isWaitlistTicketReturnUserFeatureFlagEnabled: gates.ticketReturnsFeatureFlagEnabled,
    isCancelRsvpFeatureFlagEnabled: gates.cancelRsvpFeatureFlagEnabled,
  });
  const refund = useRefundRequest(order);
  useTrackScreenshotMixpanelEvent('Order Confirmation Page');

  const Card = gates.newOrderCardStyleFeatureFlagEnabled ? OrderQRCodeCard : DeprecatedOrderSheetCard;
  return (
    <View onLayout={onLayout} style={{ gap: Spacing.L }}>
      <Card order={order} height={Math.min(size?.width ?? window.width - SIDES, MAX_CARD_HEIGHT)} />
      <ActionSheet.Connected actions={primaryActionButtons} />
      <ActionSheet.Connected actions={secondaryActionButtons} />
      <OrderReceiptDetails order={order} />
      <RefundSheets order={order} refund={refund} />
    </View>
  );
}

/** What the owner can do with an order, as lists of rows. */
const useGetOrderSheetActionButtons = (options: OrderSheetOptions) => ({
  primaryActionButtons: usePrimaryActions(options),
  secondaryActionButtons: useSecondaryActions(options),
});
