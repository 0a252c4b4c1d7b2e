import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useThemeWhileFocused } from '@/features/event-look/useThemeWhileFocused';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { animations } from '../blocks/animations';
import { ReceiptPageWrapper } from '../blocks/ReceiptPageWrapper';
import { getReceiptColors } from '../order/getReceiptColors';
import type { BuyerView } from '../order/useReceipt';
import { hasTransferrableTickets } from '../order/useReceipt';
import { ConfirmedReceipt } from './ConfirmedReceipt';

/** The colour of the event spreads over the dark page, and the good news stands on it. */
export function ConfirmedPage({ order }: { order: BuyerView }) {
  const receipt = useRef<View>(null);
  const colors = getReceiptColors(order.eventInfo);
  useThemeWhileFocused(colors.isDark ? 'dark' : 'light');
  useTrackPageView(order);

  return (
    <View style={StyleSheet.absoluteFill}>
      {/* A browser scrolls whatever overflows around a focused button, so a view of its own clips the colour. */}
      <View style={styles.clip}>
        <Spreading color={colors.accentColor} />
      </View>
      <Animated.View entering={animations.page} style={StyleSheet.absoluteFill}>
        <View ref={receipt} collapsable={false} style={styles.fill}>
          <ReceiptPageWrapper backgroundColor={colors.accentColor}>
            <ConfirmedReceipt order={order} colors={colors} componentRef={receipt} />
          </ReceiptPageWrapper>
        </View>
      </Animated.View>
    </View>
  );
}

function Spreading({ color }: { color: string }) {
  const { width, height } = useDimensions();
  const size = Math.hypot(width, height);
  return (
    <Animated.View
      entering={animations.color}
      style={{
        position: 'absolute',
        left: (width - size) / 2,
        top: (height - size) / 2,
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: color,
      }}
    />
  );
}

function useTrackPageView(order: BuyerView) {
  const { trackConfirmationPageView } = useTrackRudderStackEvent();
  useFocusEffect(
    useCallback(() => {
      void trackConfirmationPageView({
        params: {
          eventId: order.eventInfo.id,
          hasTransferrableTickets: hasTransferrableTickets(order),
          shouldShowSharecutButton: !!order.orderInfo && order.eventInfo.eventHasPublicSharecutOffer,
        },
      });
    }, [order, trackConfirmationPageView]),
  );
}

const styles = StyleSheet.create({
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  fill: { flex: 1 },
});
