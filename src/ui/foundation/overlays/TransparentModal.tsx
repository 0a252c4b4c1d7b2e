import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { Pressable } from '../press/Pressable';
import { CustomBackdrop } from '../sheets/CustomBackdrop';
import { Colors } from '../tokens/colors';
import { Spacing } from '../tokens/measures';
import { Modal, type ModalOptions } from './Modal';

interface Props extends ModalOptions {
  /** A press anywhere closes it, except on a control of its content. */
  pressBackgroundToDismiss?: boolean;
}

/** A sheet of which only the content is seen. A swipe down always closes it. */
export function TransparentModal({ pressBackgroundToDismiss = false, children, ...modal }: Props) {
  const { onClose, backdropComponent: Backdrop = CustomBackdrop } = modal;
  const closing = { onPress: () => onClose(), accessible: false, tabIndex: -1 } as const;
  const closingBackdrop = (backdrop: BottomSheetBackdropProps) => (
    <>
      <Backdrop {...backdrop} />
      <Pressable {...closing} style={backdrop.style} />
    </>
  );

  return (
    <Modal
      {...modal}
      {...(pressBackgroundToDismiss && { backdropComponent: closingBackdrop })}
      hideHeader
      noContainerBlur
      closeButtonHidden
      enablePanDownToClose
      backgroundStyle={styles.background}
      handleStyle={styles.handle}
    >
      {pressBackgroundToDismiss ? (
        <Pressable {...closing} style={styles.content}>
          {children}
        </Pressable>
      ) : (
        children
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: Colors.opacityZero },
  handle: { padding: Spacing.XL },
  content: { flexGrow: 1, flexShrink: 1 },
});
