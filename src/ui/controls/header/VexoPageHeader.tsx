import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import { BackButton } from './BackButton';

export const DEFAULT_ICON_SIZE = 20;
export const CONTAINER_PADDING = 18;

interface Props {
  /** "back" draws the back button. */
  leftAction?: 'back' | ReactNode;
  center?: ReactNode;
  rightAction?: ReactNode;
  /** Takes the place of the three slots. */
  children?: ReactNode;
  /** Anything but "transparent" draws the blurred background. */
  background?: string;
  /** Lets the content scroll beneath the header. */
  float?: boolean;
  onHeightSet?: (height: number) => void;
}

/** A header that a screen draws itself, in place of the native one. */
export function VexoPageHeader({
  leftAction,
  center,
  rightAction,
  children,
  background = 'transparent',
  float = false,
  onHeightSet,
}: Props) {
  const paddingTop = useSafeAreaInsets().top + Spacing.M;
  const place = float && styles.floating;
  const reportHeight = ({ nativeEvent }: LayoutChangeEvent) => onHeightSet?.(nativeEvent.layout.height);

  const row = (
    <View style={styles.row}>
      {children !== undefined ? (
        children
      ) : (
        <>
          <View style={[styles.slot, styles.left]}>
            {leftAction === 'back' ? (
              <BackButton size={DEFAULT_ICON_SIZE} pixelOffset={CONTAINER_PADDING} />
            ) : (
              leftAction
            )}
          </View>
          <View style={styles.center}>
            {typeof center === 'string' ? (
              <Paragraph role="heading" variants={['semibold', 'medium']} numberOfLines={1}>
                {center}
              </Paragraph>
            ) : (
              center
            )}
          </View>
          <View style={[styles.slot, styles.right]}>{rightAction}</View>
        </>
      )}
    </View>
  );

  if (background === 'transparent') {
    return (
      <View style={[place, { paddingTop }]} onLayout={reportHeight}>
        {row}
      </View>
    );
  }
  return (
    <VEXOBlurView tint="dark" intensity={10} style={place}>
      <LinearGradient colors={[Colors.black, toRGBA(Colors.black, 0.8)]} style={{ paddingTop }} onLayout={reportHeight}>
        {row}
      </LinearGradient>
    </VEXOBlurView>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 999 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    paddingHorizontal: CONTAINER_PADDING,
    paddingBottom: Spacing.L,
  },
  // A slot is as high as a finger, though the row is only as high as an icon.
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    width: 40 + Spacing.S,
    height: TOUCH_SIZE,
    marginVertical: (DEFAULT_ICON_SIZE - TOUCH_SIZE) / 2,
    overflow: 'hidden',
  },
  left: { justifyContent: 'center', marginLeft: -CONTAINER_PADDING },
  center: { flexShrink: 1, marginLeft: CONTAINER_PADDING },
  right: { justifyContent: 'flex-end' },
});
