import { CircleCheck, CircleX, Info, TriangleAlert } from 'lucide-react-native';
import { createContext, type PropsWithChildren, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  KeyboardAvoidingView,
  type LayoutRectangle,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import Animated, {
  FadeInDown,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type Point, watchTouches } from '@/platform/input/touches';
import { explainFailure, SenderHasLeft } from '@/services/api/errors';
import { whenMended } from '@/services/api/whenMended';
import { VEXOBlurView } from '../layout/BlurView';
import { Header } from '../text/Header';
import { Paragraph } from '../text/Paragraph';
import { Colors } from '../tokens/colors';
import { normalize, Spacing, TOUCH_SIZE } from '../tokens/measures';
import { clearTop } from './clearTop';
import { Fling } from './Fling';
import { frameOf, framesWithoutToast, onNewPlace } from './NoToastHere';

export type ToastType = 'success' | 'error' | 'warning' | 'info';

export interface ToastOptions {
  type: ToastType;
  title: string;
  subtitle?: string;
}

interface ShownToast extends ToastOptions {
  id: number;
  duration: number;
  /** The error of the write that it tells of. */
  cause?: unknown;
  /** Where the last press was, which people may want to repeat or take back. */
  pressed?: LayoutRectangle;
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
    // Android and browsers read out what has the alert role; iOS doesn't.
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

/** Longer than the next page or sheet takes to come to rest. */
const ARRIVED_MS = 500;
const HEADER_HEIGHT = 56;

/** Near the bottom of the screen, above the buttons there and the control that was pressed. */
function ToastPlace({ pressed, children }: PropsWithChildren<Pick<ShownToast, 'pressed'>>) {
  const place = useRef<View>(null);
  const highest = (useContext(SafeAreaInsetsContext)?.top ?? 0) + HEADER_HEIGHT;
  const offset = useSharedValue(0);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  async function makeWay() {
    const frames = await framesWithoutToast();
    if (!place.current) return;
    const strip = await frameOf(place.current);
    const top = clearTop(strip, pressed ? [...frames, pressed] : frames, highest);
    offset.set(withTiming(top - strip.y, { duration: 200 }));
  }

  const makeWayAgain = useEffectEvent(makeWay);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const forget = onNewPlace(() => {
      clearTimeout(timer);
      timer = setTimeout(() => makeWayAgain(), ARRIVED_MS);
    });
    return () => {
      clearTimeout(timer);
      forget();
    };
  }, []);

  return (
    <View ref={place} onLayout={makeWay} style={styles.place}>
      <Animated.View testID="toast-place" style={[styles.raised, rising]}>
        {children}
      </Animated.View>
    </View>
  );
}

interface ToastContextValue {
  /** Shows a toast in place of the current one, for 4 seconds unless told otherwise. */
  showToast: (options: ToastOptions, durationMs?: number) => void;
  /**
   * Tells why a write failed, below the title if there is one. The toast goes as soon as the same mutation succeeds.
   */
  showFailure: (error: unknown, title?: string) => void;
  /** Takes an error away after a success that no mutation tells of. */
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
  const [{ context, hideToast, touches }] = useState(() => {
    let lastId = 0;
    let pressed: LayoutRectangle | undefined;
    const show = (options: ToastOptions & { cause?: unknown }, duration = 4000) => {
      lastId = Math.max(Date.now(), lastId + 1);
      setToast({ ...options, id: lastId, duration, pressed });
    };
    const context: ToastContextValue = {
      showToast: show,
      showFailure(cause, title) {
        if (cause instanceof SenderHasLeft) return;
        const reason = explainFailure(cause);
        show({ type: 'error', cause, ...(title ? { title, subtitle: reason } : { title: reason }) });
      },
      hideErrorToast: () => setToast((current) => (current?.type === 'error' ? undefined : current)),
    };
    const noteTouch = ({ x, y }: Point) => {
      pressed = { x, y: y - TOUCH_SIZE / 2, width: 1, height: TOUCH_SIZE };
    };
    return {
      context,
      // A toast that was replaced in flight must not take the new one with it.
      hideToast: (id: number) => setToast((current) => (current?.id === id ? undefined : current)),
      touches: watchTouches(noteTouch, noteTouch),
    };
  });
  useEffect(() => (toast?.cause ? whenMended(toast.cause, () => hideToast(toast.id)) : undefined), [toast, hideToast]);

  return (
    <ToastContext value={context}>
      <View style={styles.app} {...touches}>
        {children}
      </View>
      <KeyboardAvoidingView enabled={!!toast} behavior="padding" style={styles.layer}>
        <View style={styles.room}>
          {toast && (
            <ToastPlace key={toast.id} pressed={toast.pressed}>
              <Toast toast={toast} hideToast={hideToast} />
            </ToastPlace>
          )}
        </View>
      </KeyboardAvoidingView>
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  room: { flex: 1, pointerEvents: 'box-none' },
  place: { position: 'absolute', bottom: '5%', width: '100%', pointerEvents: 'box-none' },
  raised: { alignItems: 'center', pointerEvents: 'box-none' },
  strip: { width: '90%' },
  card: { minHeight: normalize(50), padding: Spacing.S, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, marginHorizontal: Spacing.M },
  texts: { flex: 1 },
});
