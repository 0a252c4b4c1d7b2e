import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

type Props = PropsWithChildren<{ isOpen: boolean; onClose: () => void; height: number | string }>;

/** The dark sheet in which one finds people and organizers to follow. It stands last in its screen, which it covers. */
export const FrostedSheet = ({ height, children, ...sheet }: Props) => (
  <View style={styles.layer}>
    <ScopedTheme theme="dark">
      <LegacyBottomSheet
        {...sheet}
        snapPoints={[height]}
        enablePanDownToClose
        dismissOnTapOutside
        backgroundComponent={Background}
      >
        {children}
      </LegacyBottomSheet>
    </ScopedTheme>
  </View>
);

// Android draws no blur, so the background is nearly opaque.
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <VEXOBlurView.GlassMorphic tint="dark" backgroundColorOpacity={0.9} style={[style, styles.background]} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
  background: { borderRadius: 0, borderTopLeftRadius: BorderRadius.M, borderTopRightRadius: BorderRadius.M },
});
