import { StyleSheet, View } from 'react-native';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useTapToPayCheckoutSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TapToPayCheckout } from './page/TapToPayCheckout';

const palette = getEventPagePalette({ lightMode: false, accentColor: Colors.grey });

/** Sells tickets at the door, with the phone as the card reader. */
export function TapToPayCheckoutPage() {
  const ids = useTapToPayCheckoutSearchParams();
  useFeatureFlagFocusListener(ids);
  return (
    <Page disableAndroidPadding useSafeArea={false}>
      <TapToPayCheckoutPageContent {...ids} />
    </Page>
  );
}

const TapToPayCheckoutPageContent = (ids: { groupId: string; eventId: string }) => (
  <View style={styles.column}>
    <TapToPayCheckout {...ids} palette={palette} />
  </View>
);

const styles = StyleSheet.create({ column: { flex: 1, backgroundColor: Colors.black } });
