import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';

export type SectionTitle = string | ((color: string) => ReactNode);

interface Props extends PropsWithChildren {
  title?: SectionTitle;
  rightComponent?: ReactNode;
  /** Dims the section, for what is switched off on the event's page. It can still be used. */
  isHidden?: boolean;
  /** The title's colour, in place of the accent. */
  colorOverride?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  customChildrenContainerStyle?: StyleProp<ViewStyle>;
}

/** Controls that belong together: stacked, they read as one box that thin lines split. */
export function EventVisualsSection({
  title,
  rightComponent,
  isHidden = false,
  colorOverride,
  children,
  customContainerStyle,
  customChildrenContainerStyle,
}: Props) {
  const { palette } = useEventVisualsContext();
  const color = colorOverride ?? palette.accentColor;

  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.set(withTiming(isHidden ? 0.4 : 1, { duration: 200, easing: Easing.linear }));
  }, [isHidden, opacity]);
  const dimming = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={[styles.section, customContainerStyle, dimming]}>
      {!!(title || rightComponent) && (
        <View style={styles.heading}>
          <View style={styles.title}>
            {typeof title === 'function' ? title(color) : <Title {...{ title, color }} />}
          </View>
          {rightComponent}
        </View>
      )}
      <View style={[styles.children, customChildrenContainerStyle]}>{children}</View>
    </Animated.View>
  );
}

const Title = ({ title, color }: { title?: string; color: string }) =>
  !!title && (
    <Paragraph role="heading" aria-level={2} variants={['small', 'bold']} allowFontScaling={false} style={{ color }}>
      {title}
    </Paragraph>
  );

export const SECTION_RADIUS = 10;

const styles = StyleSheet.create({
  section: { marginHorizontal: Spacing.M, paddingTop: Spacing.XL, gap: Spacing.S },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XL, paddingRight: Spacing.S, zIndex: 1 },
  title: { flex: 1 },
  children: { gap: 1, borderRadius: SECTION_RADIUS, overflow: 'hidden' },
});
