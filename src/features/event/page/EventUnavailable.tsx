import { StyleSheet, View } from 'react-native';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

/** No answer came: the network or the server is down. */
export const EventUnavailable = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <VexoPageHeader float leftAction="back" />
    <ListEmptyPlaceholderCustom
      title="This event couldn't be loaded"
      subtitle="Check your connection and try again."
      ctaText="Retry"
      ctaHandler={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: GlobalColors.background },
});
