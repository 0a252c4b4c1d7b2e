import { CircleCheck, CircleX, Info, TriangleAlert } from 'lucide-react-native';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { FadeInDown, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type Point, watchTouches } from '@/platform/input/touches';
import { explainFailure } from '@/services/api/errors';
import { whenMended } from '@/services/api/whenMended';
import { Header } from '../text/Header';
import { Paragraph } from '../text/Paragraph';
import { VEXOBlurView } from '../tokens/BlurView';
import { Colors } from '../tokens/colors';
import { normalize, Spacing } from '../tokens/measures';
import { Fling } from './Fling';

export type ToastType = 'success' | 'error' | 'warning' | 'info';

export interface ToastOptions {
  type: ToastType;
  title: string;
  subtitle?: string;
  /** For a screen whose buttons stand at the bottom. A complaint about a press there is on top without it. */
  isOnTop?: boolean;
}

interface ShownToast extends ToastOptions {
  id: number;
  duration: number;
  /** The error of the write that it tells of. */
  cause?: unknown;
}

const icons = { success: CircleCheck, error: CircleX, warning: TriangleAlert, info: Info };

const MAX_OFFSET_Y = 50;

export function Toast({ toast, hideToast }: { toast: ShownToast; hideToast: (id: number) => void }) {
  const { id, type, title, subtitle, duration } = toast;
  const xOffset = useSharedValue(0);
  const yOffset = useSharedValue(0);
  const fading = useAnimatedStyle(() => {
    const distance = Math.abs(yOffset.get());
    return {
      opacity: Math.max(0, 1 - distance / MAX_OFFSET_Y),
      transform: [{ scale: withSpring(1 - distance / (2 * MAX_OFFSET_Y)) }],
    };
  });

  useEffect(() => {
    const timer = setTimeout(() => hideToast(id), duration);
    return () => clearTimeout(timer);
  }, [hideToast, id, duration]);

  useEffect(() => {
    // Elsewhere the alert role is enough.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility([title, subtitle].filter(Boolean).join('. '));
  }, [title, subtitle]);

  const TypeIcon = icons[type] ?? Info;
  return (
    <Fling
      xOffset={xOffset}
      yOffset={yOffset}
      callback={() => hideToast(id)}
      entering={FadeInDown}
      style={styles.strip}
    >
      <Animated.View style={fading} role="alert" accessibilityLiveRegion="polite">
        <VEXOBlurView.GlassMorphic backgroundColorOpacity={0.5} style={styles.card}>
          <View style={styles.row}>
            <TypeIcon size={normalize(20)} color={Colors.white} />
            <View style={styles.texts}>
              <Header variants={['h6']}>{title}</Header>
              {subtitle ? <Paragraph variants="xs">{subtitle}</Paragraph> : null}
            </View>
          </View>
        </VEXOBlurView.GlassMorphic>
      </Animated.View>
    </Fling>
  );
}

interface ToastContextValue {
  /** Shows a toast in place of the current one, for 4 seconds unless told otherwise. */
  showToast: (options: ToastOptions, durationMs?: number) => void;
  /**
   * Tells why a write failed, below the title if there is one. The toast goes as soon as the same mutation succeeds.
   */
  showFailure: (error: unknown, title?: string, place?: Pick<ToastOptions, 'isOnTop'>) => void;
  /** For a success that no mutation tells of. */
  hideErrorToast: () => void;
}

const ToastContext = createContext<ToastContextValue>({
  showToast: () => {},
  showFailure: () => {},
  hideErrorToast: () => {},
});

export const useToast = () => useContext(ToastContext);

/** Draws toasts above everything inside it. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<ShownToast>();
  const [{ context, hideToast, touches, onLayout }] = useState(() => {
    let lastId = 0;
    let lastTouchY = 0;
    let height = Infinity;
    const show = (options: ToastOptions & { cause?: unknown }, duration = 4000) => {
      lastId = Math.max(Date.now(), lastId + 1);
      // A complaint asks for another press, so it keeps away from the half of the screen that was pressed.
      const isComplaint = options.type === 'error' || options.type === 'warning';
      const isOnTop = options.isOnTop ?? (isComplaint && lastTouchY > height / 2);
      setToast({ ...options, id: lastId, duration, isOnTop });
    };
    const context: ToastContextValue = {
      showToast: show,
      showFailure(cause, title, place) {
        const reason = explainFailure(cause);
        show({ type: 'error', cause, ...place, ...(title ? { title, subtitle: reason } : { title: reason }) });
      },
      hideErrorToast: () => setToast((current) => (current?.type === 'error' ? undefined : current)),
    };
    const noteTouch = ({ y }: Point) => {
      lastTouchY = y;
    };
    return {
      context,
      // A toast that was replaced in flight must not take the new one with it.
      hideToast: (id: number) => setToast((current) => (current?.id === id ? undefined : current)),
      touches: watchTouches(noteTouch, noteTouch),
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        height = nativeEvent.layout.height;
      },
    };
  });
  useEffect(() => (toast?.cause ? whenMended(toast.cause, () => hideToast(toast.id)) : undefined), [toast, hideToast]);
  const topInset = useContext(SafeAreaInsetsContext)?.top ?? 0;

  return (
    <ToastContext value={context}>
      <View style={styles.app} {...touches}>
        {children}
      </View>
      <KeyboardAvoidingView behavior="height" style={styles.layer}>
        <View testID="toast-layer" style={styles.layer} onLayout={onLayout}>
          {toast && (
            <View
              testID="toast-place"
              style={[styles.place, toast.isOnTop ? { top: topInset + Spacing.L } : styles.low]}
            >
              <Toast key={toast.id} toast={toast} hideToast={hideToast} />
            </View>
          )}
        </View>
      </KeyboardAvoidingView>
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  place: { position: 'absolute', width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
  low: { bottom: '5%' },
  strip: { width: '90%' },
  card: { minHeight: normalize(50), padding: Spacing.S, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, marginHorizontal: Spacing.M },
  texts: { flex: 1 },
});
