import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

const BORDER_RADIUS = BorderRadius.L;

interface Props {
  /** The card's height without the callouts. */
  height: number;
  /** Usually a `VexoOrderLikeCardBackground`. */
  backgroundComponent: ReactNode;
  topLeftComponent: ReactNode;
  topRightComponent: ReactNode;
  bottomLeftComponent: ReactNode;
  bottomRightComponent: ReactNode;
  centerComponent?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Strips under the card, with presses of their own. */
  callouts?: ReactNode;
  onPress?: () => void;
}

/** A ticket made of a whole flyer, with texts in its corners. */
export function OldVexoOrderLikeCard({ height, footerStyle, callouts, onPress, ...slots }: Props) {
  const { scaleAnimatedStyle, ...press } = usePressableScaled();
  const header = (
    <View style={styles.line}>
      <View style={styles.half}>{slots.topLeftComponent}</View>
      <View style={[styles.half, styles.right]}>{slots.topRightComponent}</View>
    </View>
  );
  return (
    <Animated.View style={[styles.card, scaleAnimatedStyle]}>
      <View style={{ height }}>
        {slots.backgroundComponent}
        {onPress ? (
          <Pressable role="button" onPress={onPress} {...press} style={StyleSheet.absoluteFill}>
            {header}
          </Pressable>
        ) : (
          header
        )}
        <View style={styles.center}>{slots.centerComponent}</View>
        {/* A press just above the callouts was meant for them, and doesn't open the card. */}
        <View
          collapsable={false}
          style={[styles.line, styles.footer, { pointerEvents: callouts ? 'auto' : 'none' }, footerStyle]}
        >
          {slots.bottomLeftComponent}
          <View style={[styles.half, styles.right]}>{slots.bottomRightComponent}</View>
        </View>
      </View>
      {callouts}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS, overflow: 'hidden', backgroundColor: Colors.backgroundDark },
  line: { flexDirection: 'row', gap: Spacing.M, padding: Spacing.M },
  half: { flex: 1 },
  right: { alignItems: 'flex-end' },
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'flex-end' },
});
