import { type PropsWithChildren, useId, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView, type WebViewProps } from '@/platform/webView';
import { FocusScope } from '@/ui/foundation/overlays/FocusScope';
import { Portal } from '@/ui/foundation/overlays/primitives';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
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
  const [isLoading, setIsLoading] = useState(true);
  const leaving = FadeOut.delay(exitingDelay).duration(fadeDuration);
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={page.title}
      entering={FadeIn.duration(fadeDuration)}
      exiting={leaving}
      style={[styles.layer, { paddingTop: top, paddingBottom: bottom }]}
    >
      <FocusScope onLeave={onClose} />
      {children}
      <View style={styles.page}>
        <WebView {...page} injectedJavaScript={WITHOUT_ZOOM} onLoadEnd={() => setIsLoading(false)} />
        {isLoading && (
          <Animated.View exiting={FadeOut.duration(fadeDuration)} style={styles.loading}>
            <ActivityIndicator size="small" color={Colors.white} />
          </Animated.View>
        )}
      </View>
    </Animated.View>
  );
}

/** Lies over the top of the page. */
WebViewFullScreenOverlay.Header = function WebViewHeader({ children }: PropsWithChildren) {
  return <View style={[styles.header, { top: useSafeAreaInsets().top }]}>{children}</View>;
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, backgroundColor: GlobalColors.background },
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GlobalColors.background,
  },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.M,
    pointerEvents: 'box-none',
  },
});
