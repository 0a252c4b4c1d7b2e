import { CircleCheck, CircleX, Info, TriangleAlert } from 'lucide-react-native';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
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
}

interface ShownToast extends ToastOptions {
  id: number;
  duration: number;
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
}

const ToastContext = createContext<ToastContextValue>({ showToast: () => {} });

export const useToast = () => useContext(ToastContext);

/** Draws toasts above everything inside it. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<ShownToast>();
  const [{ context, hideToast }] = useState(() => {
    let lastId = 0;
    const showToast: ToastContextValue['showToast'] = (options, duration = 4000) => {
      lastId = Math.max(Date.now(), lastId + 1);
      setToast({ ...options, id: lastId, duration });
    };
    return {
      context: { showToast },
      // A toast that was replaced in flight must not take the new one with it.
      hideToast: (id: number) => setToast((current) => (current?.id === id ? undefined : current)),
    };
  });

  return (
    <ToastContext value={context}>
      {children}
      <KeyboardAvoidingView behavior="height" style={styles.layer}>
        <View style={styles.place}>{toast && <Toast key={toast.id} toast={toast} hideToast={hideToast} />}</View>
      </KeyboardAvoidingView>
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  place: { position: 'absolute', bottom: '5%', width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
  strip: { width: '90%' },
  card: { minHeight: normalize(50), padding: Spacing.S, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, marginHorizontal: Spacing.M },
  texts: { flex: 1 },
});
