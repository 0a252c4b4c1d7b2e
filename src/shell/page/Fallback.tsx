import { Zap } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useRecovery } from './useRecovery';

/** The error screen. It also stands above every provider but the session's, so it uses none of them. */
export function Fallback({ hideBackButton = false }: { hideBackButton?: boolean }) {
  const { label, tried, isBusy, recover } = useRecovery();
  return (
    <VEXOSafeArea style={styles.screen}>
      <View style={styles.content}>
        <Zap size={66} color={Colors.white} />
        <View style={styles.texts}>
          <Header variants={['h1', 'center']}>Party Foul...</Header>
          <Paragraph variants={['center']}>
            Something went wrong getting that page for you. Our team has been notified and is working on a fix.
          </Paragraph>
          <Paragraph variants={['center']}>Sorry about that.</Paragraph>
          {tried.length > 0 && <Paragraph variants={['center', 'small']}>Tried: {tried.join(', ')}</Paragraph>}
          {!hideBackButton && (
            <LegacyButton variant="outline" disabled={isBusy} onPress={recover}>
              {label}
            </LegacyButton>
          )}
        </View>
      </View>
    </VEXOSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backgroundDark },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.XL },
  texts: { gap: Spacing.XL, marginTop: Spacing.M },
});
