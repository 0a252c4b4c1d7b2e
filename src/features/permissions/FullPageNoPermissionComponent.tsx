import { Sailboat } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export function FullPageNoPermissionComponent({
  permissionMessage = "Sorry, you don't have permission to view this page.",
}: {
  permissionMessage?: string;
}) {
  const { safeGoBack } = useSafeGoBack();
  return (
    <View style={styles.page}>
      <Sailboat size={80} strokeWidth={1} color={Colors.white} />
      <Paragraph variants={['center', 'medium']}>{permissionMessage}</Paragraph>
      <LegacyButton variant="outline" onPress={safeGoBack}>
        Go Back
      </LegacyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing['3XL'], padding: Spacing['4XL'] },
});
