import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { useTextScale } from '@/ui/foundation/text/useTextScale';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props extends PropsWithChildren {
  isOpen: boolean;
  onClose: () => void;
  /** The sheet's height as a part of the screen's, and the least that its content needs on a small one. */
  height: { part: number; least: number };
  backgroundColor: string;
  canBeDismissed?: boolean;
}

/** The sheet in which a seller gets the reader ready. */
export function ReaderSheet({ isOpen, onClose, height, backgroundColor, canBeDismissed = false, children }: Props) {
  const screen = useWindowDimensions();
  const textScale = useTextScale();
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      snapPoints={[Math.round(Math.max(screen.height * height.part, height.least * textScale))]}
      hideHeader
      closeButtonHidden
      dismissOnTapOutside={canBeDismissed}
      enablePanDownToClose={canBeDismissed}
      handleComponent={WideBottomSheetHandle}
      backgroundStyle={[styles.corners, { backgroundColor }]}
    >
      <VEXOSafeArea edges={['bottom']} style={styles.content}>
        {children}
      </VEXOSafeArea>
    </Modal>
  );
}

const WideBottomSheetHandle = () => (
  <View style={styles.strip}>
    <View style={styles.bar} />
  </View>
);

export const DismissLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.link}>
    <Paragraph variants={['small', 'grey', 'center']}>Dismiss</Paragraph>
  </Pressable>
);

const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { flex: 1, justifyContent: 'space-evenly', paddingTop: Spacing.XL },
  strip: { zIndex: 1, alignItems: 'center', marginBottom: -4 },
  bar: { top: Spacing.M, width: 90, height: 4, borderRadius: 2, backgroundColor: Colors.white },
  link: { minHeight: 44, justifyContent: 'center' },
});
