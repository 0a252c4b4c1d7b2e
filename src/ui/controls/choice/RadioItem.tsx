import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type RadioButtonLook, useRadioButtonAnimation } from './useRadioButtonAnimation';

interface Props {
  label: ReactNode;
  selected: boolean;
  onPress: () => void;
  buttonConfig?: RadioButtonLook;
}

/** One of several answers, of which one holds. */
export function RadioItem({ label, selected, onPress, buttonConfig }: Props) {
  const circle = useRadioButtonAnimation({ ...buttonConfig, selected });
  const press = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    haptic('light');
    onPress();
  };
  return (
    <Pressable role="radio" aria-checked={selected} onPress={press} style={styles.row}>
      {typeof label === 'string' ? (
        <Paragraph variants="medium" style={styles.label}>
          {label}
        </Paragraph>
      ) : (
        label
      )}
      <Animated.View style={circle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    minHeight: 44,
    paddingVertical: Spacing.XS,
  },
  label: { flexShrink: 1 },
});
