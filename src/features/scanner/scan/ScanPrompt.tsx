import { Scan } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIsOnline } from '@/services/api/useIsOnline';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const FRAME = 200;

type Props = { message: string | null; hint?: string; isBusy?: boolean };

/** The frame to hold a code into. A message of the scanner goes before that of a missing network. */
export function ScanPrompt({ message, hint = ' ', isBusy = false }: Props) {
  const isOffline = !useIsOnline() && !message;
  return (
    <View style={styles.middle}>
      <View style={styles.frame}>
        <Scan size={FRAME} strokeWidth={0.6} color={isOffline ? Colors.grey : Colors.primary} />
        {isBusy && <ActivityIndicator size="large" color={Colors.white} style={StyleSheet.absoluteFill} />}
      </View>
      <Header role="status" variants={['h4', 'center', 'shadow']} style={[styles.message, isOffline && styles.grey]}>
        {isOffline ? 'No internet connection' : (message ?? hint)}
      </Header>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  frame: { width: FRAME, height: FRAME },
  // Out of the flow, so that the frame stays where it is.
  message: { position: 'absolute', top: '50%', left: Spacing.XL, right: Spacing.XL, marginTop: FRAME / 2 },
  grey: { color: Colors.grey },
});
