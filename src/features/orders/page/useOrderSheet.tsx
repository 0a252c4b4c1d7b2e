import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useGetSingleOrder } from '@/features/order-data/useGetAccountOrders';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useNavigateToOrders } from '@/shell/navigation/go/orders/useNavigateToOrders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders/useAccountOrderSearchParams';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { OrderBottomSheetContent } from '../sheet/OrderBottomSheetContent';
import { useOrderBottomSheet } from '../sheet/useOrderBottomSheet';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { useOpenOrderOnNavigation } from './useOpenOrderOnNavigation';

/** The sheet of one order, opened by a press or by the route. */
export function useOrderSheet() {
  const [picked, setPicked] = useState<AccountOrder>();
  const order = useLatest(picked);
  const navigation = useNavigation();
  const { resetOrdersUrlParams } = useNavigateToOrders();
  const returnsGate = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING });
  const hasNewLook = useHasNewOrderLook();
  const cancelGate = useFeatureGate({ featureFlagKey: FeatureFlag.CANCEL_RSVP });

  const { accountOrderId, eventId } = useAccountOrderSearchParams();
  const isMounted = useIsMounted();
  const forgetLink = () => {
    // The router writes to the route in front, which is another one as soon as a row of the sheet has led there.
    if ((accountOrderId || eventId) && isMounted() && navigation.isFocused()) resetOrdersUrlParams();
  };
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useOrderBottomSheet({
    onClose() {
      setPicked(undefined);
      forgetLink();
    },
  });
  const open = (pressed: AccountOrder) => {
    setPicked(pressed);
    openBottomSheet();
  };
  useOpenOrderOnNavigation(open);
  useTrackScreenshotMixpanelEvent('Orders Page', !picked);

  const element = (
    <BottomSheet>
      {order && (
        <OrderBottomSheetContent
          order={order}
          dismissBottomSheet={() => {
            forgetLink();
            dismissBottomSheet();
          }}
          ticketReturnsFeatureFlagEnabled={returnsGate.value}
          cancelRsvpFeatureFlagEnabled={cancelGate.value}
          newOrderCardStyleFeatureFlagEnabled={hasNewLook}
        />
      )}
    </BottomSheet>
  );
  return { open, element };
}

/** The order as it has become since it was pressed. */
function useLatest(picked?: AccountOrder) {
  const { data, isFetchedAfterMount } = useGetSingleOrder(picked?.id ?? '', { enabled: !!picked, staleTime: 0 });
  return (picked && isFetchedAfterMount && data?.[0]) || picked;
}
