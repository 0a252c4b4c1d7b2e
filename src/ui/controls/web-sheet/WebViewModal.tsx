import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalOptions } from '@/ui/foundation/overlays/Modal';
import { TransparentModal } from '@/ui/foundation/overlays/TransparentModal';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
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
  <TransparentModal {...{ isOpen, onClose, dismissOnTapOutside, stackBehavior, snapPoints }} noPadding>
    <View style={styles.page}>
      {children}
      <LoadingWebView {...page} />
    </View>
  </TransparentModal>
);

/** Lies over the top of the page. */
WebViewModal.Header = ({ children }: PropsWithChildren) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({
  page: { height: '100%', overflow: 'hidden', borderRadius: 10, backgroundColor: GlobalColors.background },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
