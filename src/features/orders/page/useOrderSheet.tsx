import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useGetSingleOrder } from '@/features/order-data/useGetAccountOrders';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { OrderBottomSheetContent } from '../sheet/OrderBottomSheetContent';
import { useOrderBottomSheet } from '../sheet/useOrderBottomSheet';
import { useHasNewOrderLook } from './useHasNewOrderLook';
import { useOpenOrderOnNavigation } from './useOpenOrderOnNavigation';

/** The sheet of one order, opened by a press or by the route. */
export function useOrderSheet() {
  const [picked, setPicked] = useState<AccountOrder>();
  const { order, isGone } = useLatest(picked);
  const returnsGate = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING });
  const hasNewLook = useHasNewOrderLook();
  const cancelGate = useFeatureGate({ featureFlagKey: FeatureFlag.CANCEL_RSVP });
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useOrderBottomSheet({
    onClose: () => setPicked(undefined),
  });
  // The sheet of an order that is gone closes: its code opens no door any more.
  const closeWithOrder = useEffectEvent(() => dismissBottomSheet());
  useEffect(() => {
    if (isGone) closeWithOrder();
  }, [isGone]);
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
          dismissBottomSheet={dismissBottomSheet}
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
  const latest = picked && isFetchedAfterMount ? data?.[0] : undefined;
  return { order: latest ?? picked, isGone: !!picked && isFetchedAfterMount && !!data && !latest };
}
