import { CreditCard, type LucideIcon, Nfc } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** Absent where no tag can be read. */
  onCheckIn?: () => void;
  onSellTickets: () => void;
}

/** What the door can do besides reading codes. */
export const DoorOptionsSheet = ({ isOpen, onClose, onCheckIn, onSellTickets }: Props) => (
  <LegacyBottomSheet
    isOpen={isOpen}
    onClose={onClose}
    snapPoints={['25%']}
    enablePanDownToClose
    dismissOnTapOutside
    handleComponent={null}
    backgroundStyle={styles.sheet}
  >
    <View aria-hidden={!isOpen} collapsable={false} style={styles.options}>
      {onCheckIn && (
        <>
          <Option icon={Nfc} label="Check-In" disabled={!isOpen} onPress={onCheckIn} />
          <SeparatorLine direction="vertical" length="60%" thickness={1} color={Colors.borderDark} />
        </>
      )}
      <Option icon={CreditCard} label="Sell Tickets" disabled={!isOpen} onPress={onSellTickets} />
    </View>
  </LegacyBottomSheet>
);

type OptionProps = { icon: LucideIcon; label: string; disabled: boolean; onPress: () => void };

const Option = ({ icon: Picture, label, ...pressable }: OptionProps) => (
  <PressableScaled {...pressable} style={styles.option} animatedViewProps={{ style: styles.picture }}>
    <Picture size={48} strokeWidth={1.25} color={Colors.primary} />
    <Paragraph variants={['medium', 'semibold']}>{label}</Paragraph>
  </PressableScaled>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.backgroundMediumDark },
  options: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  option: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  picture: { alignItems: 'center', gap: Spacing.L },
});
