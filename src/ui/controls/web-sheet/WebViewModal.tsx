import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from '@/platform/webView';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { LoadingWebView } from './LoadingWebView';

type Props = Pick<WebViewProps, 'uri' | 'title' | 'onMessage'> &
  Pick<ModalOptions, 'isOpen' | 'onClose' | 'dismissOnTapOutside' | 'snapPoints' | 'children'>;

/** A web page in a tall sheet over the current screen. Each opening loads it anew. */
export const WebViewModal = ({ uri, title, onMessage, snapPoints = ['95%'], children, ...modal }: Props) => (
  <Modal
    {...modal}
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
      <LoadingWebView uri={uri} title={title} onMessage={onMessage} />
    </View>
  </Modal>
);

/** Lies over the top of the page. */
WebViewModal.Header = ({ children }: PropsWithChildren) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({
  page: { height: '100%', overflow: 'hidden', borderRadius: 10, backgroundColor: GlobalColors.background },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
