import { useHeaderHeight } from 'expo-router/react-navigation';
import { Scan } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsOnline } from '@/services/api/useIsOnline';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

const FRAME = 200;

type Props = { message: string | null; hint?: string; isBusy?: boolean };

/** The frame to hold a code into. A message of the scanner goes before that of a missing network. */
export function ScanPrompt({ message, hint, isBusy = false }: Props) {
  const isOffline = !useIsOnline() && !message;
  const text = isOffline ? 'No internet connection' : (message ?? hint);
  return (
    <View style={styles.middle}>
      <View style={styles.frame}>
        <Scan size={FRAME} strokeWidth={0.6} color={isOffline ? Colors.grey : Colors.primary} />
        {isBusy && <ActivityIndicator size="large" color={Colors.white} style={StyleSheet.absoluteFill} />}
      </View>
      <View role="status" style={styles.below}>
        {!!text && (
          <Header variants={['h4', 'center']} style={[styles.message, isOffline && styles.grey]}>
            {text}
          </Header>
        )}
      </View>
    </View>
  );
}

/** Covers the stopped camera with what a code or a tag has brought up. */
export function ResultPanel({ children }: PropsWithChildren) {
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = Math.max(useHeaderHeight(), top);
  return (
    <VEXOBlurView tint="dark" style={[styles.panel, { paddingTop, paddingBottom: bottom + Spacing.XL }]}>
      {children}
    </VEXOBlurView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  frame: { width: FRAME, height: FRAME },
  // The texts are out of the flow, so that the frame stays where it is.
  below: {
    position: 'absolute',
    top: '50%',
    left: Spacing.XL,
    right: Spacing.XL,
    alignItems: 'center',
    marginTop: FRAME / 2,
  },
  // The message has a ground of its own, whatever the camera sees behind it.
  message: {
    overflow: 'hidden',
    paddingHorizontal: Spacing.XL,
    paddingVertical: Spacing.M,
    borderRadius: BorderRadius.L,
    backgroundColor: Colors.backgroundBlack,
  },
  grey: { color: Colors.grey },
  panel: { flex: 1, paddingHorizontal: Spacing.XL },
});
