import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** One entry of an action list. */
export interface ActionSheetItem {
  key: string;
  /** A text, or a drawing of its own. */
  data: ReactNode;
  icon?: ReactNode;
  onPress: () => void;
  isVisible?: boolean;
  /** Shows that it runs, and takes no presses. */
  loading?: boolean;
  loadingText?: string;
  textColor?: string;
  wrapperStyles?: StyleProp<ViewStyle>;
  mixpanelParams?: MixpanelEvent;
}

export type ActionProps = Omit<ActionSheetItem, 'key' | 'isVisible'>;

/** A full row. */
export function Action({
  data,
  icon,
  loading,
  loadingText,
  textColor = Colors.white,
  wrapperStyles,
  ...press
}: ActionProps) {
  const label = (loading && loadingText) || data;
  return (
    <ActionPressable {...press} loading={loading} style={[styles.row, wrapperStyles]}>
      {typeof label === 'string' ? (
        <Paragraph variants={['semibold', 'small']} style={{ color: textColor, flexShrink: 1 }}>
          {label}
        </Paragraph>
      ) : (
        label
      )}
      {loading ? <Spinner /> : icon}
    </ActionPressable>
  );
}

/** A compact button. */
export const ActionMinimal = ({ data, icon, loading, ...press }: ActionProps) => (
  <View style={styles.share}>
    <ActionPressable {...press} loading={loading} style={styles.button}>
      {loading ? <Spinner /> : icon}
      {typeof data === 'string' ? <Paragraph variants="semibold">{data}</Paragraph> : data}
    </ActionPressable>
  </View>
);

const Spinner = () => <ActivityIndicator size="small" color={Colors.white} />;

interface ActionPressableProps extends Pick<ActionProps, 'onPress' | 'loading' | 'mixpanelParams'> {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function ActionPressable({ onPress, loading, mixpanelParams, style, children }: ActionPressableProps) {
  const { trackEvent } = useMixpanel();
  const press = () => {
    haptic('light');
    onPress();
    if (mixpanelParams) void trackEvent(mixpanelParams);
  };
  return (
    <Pressable role="button" aria-busy={loading} disabled={loading} onPress={press}>
      {({ pressed }) => (
        <View collapsable={false} style={[style, pressed && styles.pressed]}>
          {children}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    paddingHorizontal: Spacing.L,
    borderRadius: BorderRadius.L,
    backgroundColor: Colors.backgroundDark,
  },
  share: { flex: 1 },
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.S,
    backgroundColor: Colors.backgroundDark,
  },
  pressed: { opacity: 0.7 },
});
