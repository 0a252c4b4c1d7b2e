import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { pluralize } from '@/domain/text';
import { useRequestAndRegisterNotificationTokens } from '@/features/notifications/notificationTokens';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { captureException } from '@/services/telemetry/sentry';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToOrders, useNavigateToTicketTransfer } from '@/shell/navigation/go/orders';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { useSmsAlerts } from '../alerts/SmsAlerts';
import { SmsAlertsButton } from '../alerts/SmsAlerts';
import { animations } from '../blocks/animations';
import type { ReceiptColors } from '../order/getReceiptColors';
import type { BuyerView } from '../order/useReceipt';
import { hasTransferrableTickets } from '../order/useReceipt';
import { ReceiptButton } from './ReceiptButton';

interface Props {
  order: BuyerView;
  colors: ReceiptColors;
  alerts: ReturnType<typeof useSmsAlerts>;
  showSharecut: boolean;
  onShare: () => void;
}

/** What leads on from the receipt. */
export function ReceiptActions({ order, colors, alerts, showSharecut, onShare }: Props) {
  const { eventInfo, orderInfo, pendingOrderInfo } = order;
  const { textColor } = colors;
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const { navigateToOrders } = useNavigateToOrders();
  const { navigateToTicketTransfer } = useNavigateToTicketTransfer();
  const { requestAndRegisterNotificationTokens } = useRequestAndRegisterNotificationTokens();
  const track = useTrackRudderStackEvent();

  const params = { eventId: eventInfo.id };
  const round = {
    iconColor: textColor,
    backgroundColor: toRGBA(textColor, 0.1),
    borderColor: Colors.opacityZero,
    size: 44,
  };

  const withAskForNotificationPermissions = (action: () => void) => () => {
    requestAndRegisterNotificationTokens().catch(captureException);
    action();
  };

  const onButtonPress = () => {
    if (orderInfo) {
      void track.trackConfirmationPageViewTicketsButtonPressed({
        params: { ...params, numberOfTickets: orderInfo.numberOfItems },
      });
      navigateToOrders({ accountOrderId: orderInfo.orderId });
    } else {
      void track.trackConfirmationPageContinueExploringButtonPressed(eventInfo.id, { params });
      router.push(mainRoute);
    }
  };

  return (
    <Animated.View entering={animations.actions} exiting={FadeOut} style={styles.area}>
      <View style={styles.row}>
        <CircleButton
          {...round}
          type="share"
          mixpanelParams={{ eventName: 'Mobile-  Flex Button Clicked-  Receipt Page' }}
          onPress={() => {
            void track.trackConfirmationPageShareButtonPressed(eventInfo.id, { params });
            onShare();
          }}
        />
        {orderInfo && hasTransferrableTickets(order) && (
          <ReceiptButton
            textColor={textColor}
            mixpanelParams={{ eventName: 'Mobile-  Transfer to a Friend Button Clicked-  Receipt Page' }}
            onPress={() => {
              void track.trackConfirmationPageTransferTicketsButtonPressed({ params });
              navigateToTicketTransfer({
                orderId: orderInfo.orderId,
                eventStartUtc: new Date(eventInfo.startUtc).getTime(),
              });
            }}
          >
            Transfer
          </ReceiptButton>
        )}
        <ReceiptButton
          textColor={textColor}
          mixpanelParams={{
            eventName: pendingOrderInfo
              ? 'Mobile-  Continue Exploring Clicked-  Approval Receipt Page'
              : 'Mobile-  View Orders Clicked-  Receipt Page',
          }}
          onPress={withAskForNotificationPermissions(onButtonPress)}
        >
          {orderInfo ? `View ${pluralize('Ticket', orderInfo.numberOfItems)}` : 'Continue Exploring'}
        </ReceiptButton>
        <CircleButton
          {...round}
          type="x"
          onPress={() => {
            void track.trackConfirmationPageCloseButtonPressed(eventInfo.id, { params });
            router.back();
          }}
        />
      </View>
      {alerts.isOffered && <SmsAlertsButton alerts={alerts} colors={colors} showSharecut={showSharecut} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 70, alignItems: 'center', gap: Spacing.L },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.M,
  },
});
