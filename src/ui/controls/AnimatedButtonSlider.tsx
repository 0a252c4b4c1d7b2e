import { type ComponentType, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { type ColorValue, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface OptionLabelProps {
  label: string;
  isSelected: boolean;
  /** A function draws the icon in the label's colour. */
  icon?: ReactNode | ((color: string) => ReactNode);
}

interface Option<Value> extends Omit<OptionLabelProps, 'isSelected'> {
  value: Value;
  mixPanelEvent?: MixpanelEvent;
}

interface Props<Value> {
  options: readonly Option<Value>[];
  selected: Value;
  /** Called for the option that is chosen already, too. */
  onChangeSelected: (value: Value) => void;
  SliderHandle: ComponentType;
  OptionLabel: ComponentType<OptionLabelProps>;
  Container: ComponentType<PropsWithChildren<Pick<ViewProps, 'onLayout'>>>;
}

const SpringConfig = { mass: 1, damping: 15, stiffness: 500, overshootClamping: true, energyThreshold: 1 };

/** Options side by side, with a handle that springs under the chosen one. The caller holds the choice. */
export function AnimatedButtonSlider<Value>({
  options,
  selected,
  onChangeSelected,
  SliderHandle,
  OptionLabel,
  Container,
}: Props<Value>) {
  const { trackEvent } = useMixpanel();
  const { size, onLayout } = useComponentSize();
  const selectedIndex = options.findIndex(({ value }) => value === selected);
  const handleStyle = useHandleStyle(selectedIndex, options.length, size?.width ?? 0);

  const choose = ({ value, mixPanelEvent }: Option<Value>) => {
    haptic('light');
    onChangeSelected(value);
    if (mixPanelEvent) void trackEvent(mixPanelEvent);
  };

  return (
    <Container onLayout={onLayout}>
      <Animated.View style={[styles.handleLayer, handleStyle]}>{selectedIndex >= 0 && <SliderHandle />}</Animated.View>
      {options.map((option, index) => (
        <Pressable
          key={option.label}
          role="radio"
          aria-checked={index === selectedIndex}
          onPress={() => choose(option)}
          style={styles.option}
        >
          <OptionLabel label={option.label} icon={option.icon} isSelected={index === selectedIndex} />
        </Pressable>
      ))}
    </Container>
  );
}

function useHandleStyle(selectedIndex: number, count: number, width: number) {
  const translateX = useSharedValue(0);
  const lastValidWidth = useSharedValue(0);
  const optionWidth = width > 0 ? width / count - 1 : 0;

  useEffect(() => {
    const step = optionWidth || lastValidWidth.get();
    lastValidWidth.set(step);
    translateX.set(withSpring(Math.max(selectedIndex, 0) * step, SpringConfig));
  }, [selectedIndex, optionWidth, translateX, lastValidWidth]);

  return useAnimatedStyle(() => ({
    width: optionWidth || lastValidWidth.get(),
    transform: [{ translateX: translateX.get() }],
  }));
}

AnimatedButtonSlider.Handle = ({ color = Colors.greyHalfOpacity }: { color?: ColorValue }) => (
  <View style={[styles.handle, { backgroundColor: color }]} />
);

AnimatedButtonSlider.Label = ({ label, isSelected, icon }: OptionLabelProps) => {
  const color = isSelected ? Colors.white : Colors.greyHalfOpacity;
  return (
    <View style={styles.label}>
      {typeof icon === 'function' ? icon(color) : icon}
      <Paragraph variants={['medium', 'light']} style={{ color }}>
        {label}
      </Paragraph>
    </View>
  );
};

AnimatedButtonSlider.Container = (view: PropsWithChildren<Pick<ViewProps, 'onLayout'>>) => (
  <View role="radiogroup" {...view} style={styles.container} />
);

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    backgroundColor: Colors.backgroundLight,
    borderRadius: BorderRadius.MAX,
    borderWidth: 1,
  },
  handleLayer: { position: 'absolute', top: 0, left: 0, height: '100%' },
  handle: { flex: 1, margin: Spacing.XS, borderRadius: BorderRadius.MAX },
  option: { flexGrow: 1, flexBasis: 0, marginVertical: Spacing.S, alignItems: 'center', justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S, padding: Spacing.S },
});
