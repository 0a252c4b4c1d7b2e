import { StyleSheet, View } from 'react-native';
import { explainFailure } from '@/services/api/errors';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

/** The network or the server is down, or the server refuses. */
export const EventUnavailable = ({ error, onRetry }: { error: unknown; onRetry: () => void }) => (
  <View style={styles.page}>
    <VexoPageHeader float leftAction="back" />
    <ListEmptyPlaceholderCustom
      title="This event couldn't be loaded"
      subtitle={explainFailure(error)}
      ctaText="Retry"
      ctaHandler={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: GlobalColors.background },
});
