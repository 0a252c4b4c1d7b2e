import { View } from 'react-native';
import { type AccountOrder, hasEnded } from '@/features/order-data/AccountOrder';
import { FlipContainer } from '@/features/order-look/FlipContainer';
import { Until } from '@/features/order-look/Until';
import { VexoQRCode } from '@/features/order-look/VexoQRCode';
import { useNow } from '@/platform/device/useNow';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { DeprecatedCard, type DeprecatedCardProps } from './DeprecatedCard';

interface Props extends DeprecatedCardProps {
  order: AccountOrder;
  height: number;
  /** The card has a plain code on its back. */
  flippable?: boolean;
  isShowingQRCode?: boolean;
  hideQrCode?: boolean;
  showUntil?: boolean;
}

/** The paper ticket with what an order's own has besides: a back, and the time that is left. */
export function OldOrderCard({ flippable, isShowingQRCode = false, hideQrCode, showUntil, onPress, ...card }: Props) {
  const { order, height } = card;
  const { trackEvent } = useMixpanel();
  const press = () => {
    void trackEvent({
      eventName: 'Mobile-  Order Card Clicked-  Orders Tab',
      mixpanelEventParams: { orderId: order.id, numTickets: order.items.length },
    });
    onPress?.();
  };
  const front = <DeprecatedCard showQr={!hideQrCode} onPress={onPress && press} {...card} />;

  return (
    <View style={{ gap: Spacing.L }}>
      {showUntil && <Until order={order} />}
      {flippable ? (
        <View style={{ height }}>
          <FlipContainer
            isFlipped={isShowingQRCode}
            Front={front}
            Back={<OrderQr order={order} height={height} onPress={onPress} />}
          />
        </View>
      ) : (
        front
      )}
    </View>
  );
}

const OrderQr = ({ order, height, onPress }: Pick<Props, 'order' | 'height' | 'onPress'>) => (
  <PressableScaled aria-label="Turn the ticket over" onPress={onPress}>
    <View style={{ height, alignItems: 'center', justifyContent: 'center', gap: Spacing.M }}>
      <VexoQRCode data={order.qrPayload} pieceSize={10} maxSize={height - Spacing['5XL']} />
      {hasEnded(order, useNow()) && <Header variants={['h5', 'center']}>This event has ended</Header>}
    </View>
  </PressableScaled>
);
