/*
 * Draws an order as a ticket with the flyer behind it, two lines of text and, if asked for, a band
 * at the bottom and a QR code on top. One colour is worked out from the order, and the background,
 * the band and the code build on it. Much of the order may be absent, and the card then leaves out
 * or replaces what depends on it. The same card serves as a plain view or, given `onPress`, as a
 * button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { areAllTicketsGone, calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import {
  OldVexoOrderLikeCardEventNameAndStartTime,
  OldVexoOrderLikeCardGroupName,
  OldVexoOrderLikeCardOrderNumber,
  OldVexoOrderLikeCardTotalTickets,
} from '@/features/order-look/cornerTexts';
import { VexoOrderLikeCardBackground } from '@/features/order-look/VexoOrderLikeCardBackground';
import { TintedCode } from '@/features/order-look/VexoQRCode';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { brighten, getContrastingTextColor } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** An order, or as much of one as is known of tickets that are still on their way. */
type CardOrder = Pick<AccountOrder, 'name' | 'date' | 'groupName' | 'qrPayload' | 'flyer'> &
  Partial<Pick<AccountOrder, 'tickets' | 'paymentPlans' | 'accentColor' | 'flyerPalette' | 'flyerBlurHash'>> & {
    number: number | string;
  };

/**
 * A function and not an element, because the colours of the band are known only inside the card.
 */
export type Callout = (band: { backgroundColor: string; textColor: string }) => ReactNode;

export interface DeprecatedCardProps {
  order: CardOrder;
  /**
   * Asks for the code to be drawn; whether it gets the order's payload depends on payment and on
   * the tickets.
   */
  showQr?: boolean;
  /**
   * For showing part of an order. Zero counts as absent.
   */
  totalItemsOverride?: number;
  /** The colour of what lies behind the card. */
  cutoutColor?: string;
  /** The window's width when absent. A long callout makes the card taller. */
  height?: number;
  /** What a band along the bottom holds. */
  callout?: Callout;
  onPress?: () => void;
}

/** The paper ticket of the transfer screens. */
export function DeprecatedCard({
  order,
  showQr,
  totalItemsOverride,
  cutoutColor,
  height,
  callout,
  onPress,
}: DeprecatedCardProps) {
  const { width } = useDimensions();
  const { scaleAnimatedStyle, ...press } = usePressableScaled();
  const { backgroundColor: color, textColor } = calculateColorsForOrderCard(order);
  // Turns the flyer grey, sets the count to 0 unless it is overridden, and keeps the payload out
  // of the code.
  const isGone = areAllTicketsGone(order);
  // `every` is true for an empty list, so an order without payment plans counts as paid. With two
  // plans of which one is paid, the result is false.
  const isPaid = (order.paymentPlans ?? []).every(({ status }) => status === 'paid');
  // An override of 2 on an order of five gives 2. Without one, it is 0 when the tickets are gone
  // and otherwise their number, or undefined if the tickets aren't known. The total is then left
  // out, whereas a 0 is drawn.
  const count = totalItemsOverride || (isGone ? 0 : order.tickets?.length);
  // Lighter than the card, so the callout's text colour is worked out from this one and not taken
  // from the card.
  const bandColor = brighten(color, '50%');

  // A minimum height, so that the card can grow with its content; a height of 0 falls back to the
  // width as well. The code comes last and so lies over everything else. When the order is unpaid
  // or its tickets are gone, it is still rendered but gets no payload.
  const card = (
    <Animated.View style={[styles.card, { minHeight: height || width }, scaleAnimatedStyle]}>
      <VexoOrderLikeCardBackground
        imageUrl={order.flyer}
        imageBlurHash={order.flyerBlurHash}
        vibrantOrAccentColor={color}
        grayscale={isGone}
        cutoutColor={cutoutColor}
      />
      <View style={[styles.line, styles.top]}>
        <View style={styles.half}>
          <OldVexoOrderLikeCardGroupName groupName={order.groupName} textColor={textColor} />
        </View>
        <View style={styles.half}>
          <OldVexoOrderLikeCardEventNameAndStartTime
            eventName={order.name}
            eventStartDate={order.date}
            textColor={textColor}
          />
        </View>
      </View>
      <View style={styles.line}>
        <View style={styles.half}>
          <OldVexoOrderLikeCardOrderNumber orderNumber={order.number} textColor={textColor} />
        </View>
        {count !== undefined && <OldVexoOrderLikeCardTotalTickets totalTickets={count} textColor={textColor} />}
      </View>
      {callout && (
        <View style={[styles.band, { backgroundColor: bandColor }]}>
          {callout({ backgroundColor: bandColor, textColor: getContrastingTextColor(bandColor) })}
        </View>
      )}
      {showQr && (
        <View style={styles.code}>
          <TintedCode
            data={isPaid && !isGone ? order.qrPayload : undefined}
            accentColor={color}
            textColor={textColor}
          />
        </View>
      )}
    </Animated.View>
  );
  // The handlers in `press` go to the wrapper while the scaling style sits on the card, so the
  // press effect needs both. Without `onPress` the card stays a plain view and isn't announced as
  // a button.
  if (!onPress) return card;
  return (
    <Pressable role="button" onPress={onPress} {...press}>
      {card}
    </Pressable>
  );
}

/**
 * `top` takes the spare height and thereby pushes the second line and the band to the bottom.
 * `code` is laid over the card without adding to its height, and lets touches through to what lies
 * beneath.
 */
const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: BorderRadius.L, overflow: 'hidden', backgroundColor: Colors.backgroundDark },
  line: { flexDirection: 'row', gap: Spacing.M, padding: Spacing.L, opacity: 0.7 },
  top: { flexGrow: 1 },
  half: { flex: 1 },
  band: { padding: Spacing.XL },
  code: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
