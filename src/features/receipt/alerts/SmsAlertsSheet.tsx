import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { useSmsAlerts } from './useSmsAlerts';

type Props = { alerts: ReturnType<typeof useSmsAlerts> };

export function SmsAlertsSheet({ alerts: { isAsking, stopAsking, handleAllowSmsAlerts, agreement } }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal isOpen={isAsking} onClose={stopAsking} hideHeader enablePanDownToClose dismissOnTapOutside>
      <View style={[styles.content, { paddingBottom: Math.max(bottom, Spacing['4XL']) }]}>
        <Paragraph variants={['center', 'xs']}>By pressing confirm, {agreement}</Paragraph>
        <View style={styles.row}>
          <LegacyButton variant="outline" pressableStyle={styles.button} onPress={() => handleAllowSmsAlerts(false)}>
            Cancel
          </LegacyButton>
          <LegacyButton variant="white" pressableStyle={styles.button} onPress={() => handleAllowSmsAlerts(true)}>
            Confirm
          </LegacyButton>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.XXL, gap: Spacing.XXL },
  row: { flexDirection: 'row', gap: Spacing.M },
  button: { flex: 1 },
});
