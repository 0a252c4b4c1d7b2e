import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { dequal } from 'dequal';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { getScanningStateColor } from '@/features/org-orders/getScanningState';
import { type DisplayItem, SelectableItem } from '@/features/org-orders/SelectableItem';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { CustomBackdrop } from '@/ui/foundation/sheets/CustomBackdrop';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  isOpen: boolean;
  invalidTickets: DisplayItem[];
  validTicketsWereSelected: boolean;
  onScanAnyway: () => void;
  onScanOnlyValid: () => void;
  onCancel: () => void;
  onClose: () => void;
}

const Backdrop = (props: BottomSheetBackdropProps) => <CustomBackdrop {...props} opacityRange={[0, 0.65]} />;

/** Asks before tickets are checked in outside their time. */
export function InvalidTicketsModal({ isOpen, onScanAnyway, onScanOnlyValid, onCancel, onClose, ...selection }: Props) {
  const { height } = useWindowDimensions();
  // The sheet's answer changes the selection, which must not show while the sheet slides away.
  const [shown, setShown] = useState(selection);
  if (isOpen && !dequal(shown, selection)) setShown(selection);
  const { invalidTickets, validTicketsWereSelected } = shown;

  const count = invalidTickets.length;
  const tint = count ? setOpacity(getScanningStateColor(invalidTickets[0].scanningState), 0.25) : Colors.opacityZero;

  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      hideHeader
      closeButtonHidden
      noPadding
      enableContentPanningGesture={false}
      backdropComponent={Backdrop}
    >
      <VEXOSafeArea edges={['bottom']} style={{ backgroundColor: tint }}>
        <Paragraph role="heading" variants={['large', 'center']} style={styles.heading}>
          <Paragraph variants={['large', 'bold', 'underline']}>{count}</Paragraph>
          {` ${pluralize('ticket', count)} ${pluralize('is', count, 'are')} invalid`}
        </Paragraph>
        <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.tickets}>
          {invalidTickets.map((item) => (
            <SelectableItem key={item._id} item={item} isSelected toggleTicket={() => {}} />
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          <LegacyButton variant="gold" onPress={onScanAnyway}>
            Scan Anyway
          </LegacyButton>
          <LegacyButton variant="outline" onPress={validTicketsWereSelected ? onScanOnlyValid : onCancel}>
            {validTicketsWereSelected ? 'Scan valid tickets only' : 'Cancel'}
          </LegacyButton>
        </View>
      </VEXOSafeArea>
    </Modal>
  );
}

const styles = StyleSheet.create({
  heading: { padding: Spacing.XL },
  tickets: { gap: Spacing.XS, paddingHorizontal: Spacing.XL },
  buttons: { gap: Spacing.M, padding: Spacing.XL },
});
