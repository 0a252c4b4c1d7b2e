import { StyleSheet } from 'react-native';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Stands in for a screen whose code did not arrive. Not every route has a header, so it brings its own way back. */
export function ScreenOutOfReach(failure: LoadFailureProps) {
  const { safeGoBack } = useSafeGoBack();
  return (
    <VEXOSafeArea style={styles.screen}>
      <LoadFailure {...failure} style={styles.failure} />
      <LegacyButton variant="outline" onPress={safeGoBack}>
        Go back
      </LegacyButton>
    </VEXOSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  failure: { flexGrow: 0, paddingBottom: Spacing.L },
});
