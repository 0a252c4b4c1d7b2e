import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { LoadingWebView } from './LoadingWebView';

type Props = ComponentProps<typeof LoadingWebView> &
  Pick<ModalOptions, 'isOpen' | 'onClose' | 'dismissOnTapOutside' | 'stackBehavior' | 'snapPoints' | 'children'>;

/** A web page in a tall sheet over the current screen. Each opening loads it anew. */
export const WebViewModal = ({
  isOpen,
  onClose,
  dismissOnTapOutside,
  stackBehavior,
  snapPoints = ['95%'],
  children,
  ...page
}: Props) => (
  <Modal
    {...{ isOpen, onClose, dismissOnTapOutside, stackBehavior }}
    hideHeader
    noPadding
    noContainerBlur
    closeButtonHidden
    enablePanDownToClose
    snapPoints={snapPoints}
    backgroundStyle={{ backgroundColor: Colors.opacityZero }}
    handleStyle={{ padding: Spacing.XL }}
  >
    <View style={styles.page}>
      {children}
      <LoadingWebView {...page} />
    </View>
  </Modal>
);

/** Lies over the top of the page. */
WebViewModal.Header = ({ children }: PropsWithChildren) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({
  page: { height: '100%', overflow: 'hidden', borderRadius: 10, backgroundColor: GlobalColors.background },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
