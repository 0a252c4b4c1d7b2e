import { StyleSheet, View } from 'react-native';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { LoadFailure } from '@/ui/foundation/layout/LoadFailure';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

/** Says that the event can't be shown: the network or the server is down, or the server refuses. */
export const EventUnavailable = ({ error, onRetry }: { error: unknown; onRetry: () => void }) => (
  <View style={styles.page}>
    <VexoPageHeader float leftAction="back" />
    <LoadFailure title="This event couldn't be loaded" error={error} retryText="Retry" onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: GlobalColors.background },
});
