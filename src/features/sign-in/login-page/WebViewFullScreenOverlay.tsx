import { Portal } from '@rn-primitives/portal';
import { type PropsWithChildren, useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBrowserBack } from '@/platform/input/browserBack';
import type { WebViewProps } from '@/platform/views/webView';
import { LoadingWebView } from '@/ui/controls/web-sheet/LoadingWebView';
import { FocusScope } from '@/ui/foundation/overlays/FocusScope';
import { useReaderLayer } from '@/ui/foundation/overlays/readerLayers';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<
  WebViewProps & {
    isOpen: boolean;
    onClose?: () => void;
    fadeDuration?: number;
    /** How long the closed page stays before it fades, for what happens behind it. */
    exitingDelay?: number;
  }
>;

/** A web page over the whole app. */
export function WebViewFullScreenOverlay({ isOpen, ...page }: Props) {
  const name = useId();
  return (
    isOpen && (
      <Portal name={name}>
        <OpenPage {...page} />
      </Portal>
    )
  );
}

const WITHOUT_ZOOM = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no';
  document.head.appendChild(viewport);
  true;`;

function OpenPage({ onClose, fadeDuration = 300, exitingDelay = 500, children, ...page }: Omit<Props, 'isOpen'>) {
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => onClose && onBrowserBack(onClose), [onClose]);
  const leaving = FadeOut.delay(exitingDelay).duration(fadeDuration);
  return (
    <Animated.View
      role="dialog"
      aria-modal
      {...useReaderLayer()}
      aria-label={page.title}
      entering={FadeIn.duration(fadeDuration)}
      exiting={leaving}
      style={[styles.layer, { paddingTop: top, paddingBottom: bottom }]}
    >
      <FocusScope onLeave={onClose} />
      {children}
      <LoadingWebView {...page} injectedJavaScript={WITHOUT_ZOOM} />
    </Animated.View>
  );
}

/** Lies over the top of the page. */
WebViewFullScreenOverlay.Header = function WebViewHeader({ children }: PropsWithChildren) {
  return <View style={[styles.header, { top: useSafeAreaInsets().top }]}>{children}</View>;
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, backgroundColor: GlobalColors.background },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1000,
    paddingHorizontal: Spacing.L,
    pointerEvents: 'box-none',
  },
});
