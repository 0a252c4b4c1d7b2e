import { StyleSheet } from 'react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

interface Props {
  onDonePress: () => void;
  disabled?: boolean;
  text?: string;
}

/** Submits a form from the screen's header, as soon as it is touched. */
export const FormHeaderButton = ({ onDonePress, disabled = false, text = 'Done' }: Props) => (
  <Pressable
    role="button"
    hitSlop={10}
    {...onTouchDown(
      () => {
        haptic('light');
        onDonePress();
      },
      { disabled },
    )}
    style={[styles.button, disabled && styles.inert]}
  >
    <Paragraph variants="small" style={disabled && styles.disabled}>
      {text}
    </Paragraph>
  </Pressable>
);

const styles = StyleSheet.create({
  // The touch area around the button makes it as high as a finger.
  button: { minWidth: 66, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  // A disabled button would keep the end of the press that disabled it from a browser, and the next press would be lost.
  inert: { pointerEvents: 'none' },
  disabled: { opacity: 0.3 },
});
