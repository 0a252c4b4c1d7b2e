import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { getFormat, luminance, toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OrderCardCutouts } from './card/OrderCardCutouts';

interface EventCardProps {
  eventName: string;
  eventTime: string;
  eventVenue: string;
  imageUrl: string;
  imageBlurHash?: string;
  /** The colour of what lies behind the card. */
  cutoutColor: string;
  /** Tints the card. */
  backgroundColor?: string;
  /** Drawn in place of the tinted ground. Define it outside of any component, or each draw loads the flyer anew. */
  BackgroundComponent?: ComponentType<CardBackgroundProps>;
  /** Handed to the `BackgroundComponent`. */
  backgroundClassName?: string;
  onPress?: () => void;
  /** Rows on the card: pressing them presses the card. */
  inCardRows?: ReactNode;
  /** Rows under the card, with presses of their own. */
  belowCardRows?: ReactNode;
}

/** An event as a ticket: its flyer, name, time and place, and rows for what its owner holds. */
export function EventCard({ cutoutColor, onPress, inCardRows, belowCardRows, ...event }: EventCardProps) {
  const { scaleAnimatedStyle, ...press } = usePressableScaled();
  const Background = event.BackgroundComponent ?? VexoNewCoolCardBackgroundComponent;
  const textColor = event.BackgroundComponent ? 'text-foreground' : 'text-white'; // a tinted card is dark in either theme
  const card = (
    <>
      <Background color={event.backgroundColor} className={event.backgroundClassName}>
        <View className="flex-row gap-4 p-4">
          <OrderCardCutouts color={cutoutColor} top="35%" />
          <Flyer url={event.imageUrl} blurHash={event.imageBlurHash} />
          <View className="shrink grow basis-0 justify-center gap-2 py-2">
            <Text numberOfLines={2} className={cn('font-sans-medium text-base', textColor)}>
              {event.eventName}
            </Text>
            <Text numberOfLines={2} className={cn('text-xs opacity-75', textColor)}>
              {[event.eventTime, event.eventVenue].filter(Boolean).join(' · ')}
            </Text>
          </View>
        </View>
      </Background>
      {inCardRows}
    </>
  );
  return (
    <Animated.View style={[styles.card, scaleAnimatedStyle]}>
      {onPress ? (
        <Pressable role="button" onPress={onPress} {...press}>
          {card}
        </Pressable>
      ) : (
        card
      )}
      {belowCardRows}
    </Animated.View>
  );
}

const Flyer = ({ url, blurHash }: { url: string; blurHash?: string }) => (
  <VexoImage
    source={{ uri: url }}
    placeholder={blurHash}
    recyclingKey={url}
    transformOptions={{ width: 240 }}
    contentFit="cover"
    style={styles.flyer}
  />
);

/** What an `EventCard` gives to the ground under its event. */
type CardBackgroundProps = PropsWithChildren<{ color?: string; className?: string }>;

/** The event's colour under a dark veil. */
function VexoNewCoolCardBackgroundComponent({ color, children }: CardBackgroundProps) {
  // White text is lost on a pale colour, unless the veil over it is thicker.
  const veil = color && getFormat(color) ? Math.max(0.4, 0.6 * luminance(color)) : 0.4;
  return (
    <LinearGradient
      colors={[toRGBA(Colors.black, 0.7), toRGBA(Colors.black, veil)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={{ backgroundColor: color }}
    >
      {children}
    </LinearGradient>
  );
}

/** A plain ground, by default that of the card's rows. */
export function OrderCardBackgroundComponent({ className = 'bg-primary-foreground', children }: CardBackgroundProps) {
  return <View className={className}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  flyer: { minHeight: 80, aspectRatio: 0.8, borderRadius: 4 },
});
