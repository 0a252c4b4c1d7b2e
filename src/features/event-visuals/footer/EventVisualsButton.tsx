import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { useEventVisualsContext } from '../EventVisualsContext';

export interface EventVisualsButtonProps extends Omit<LegacyButtonProps, 'children' | 'onPress'> {
  text?: string;
  onPress: () => void;
  /** The button's colour, in place of the accent. A variant's own look holds over both. */
  backgroundColor?: string;
}

export function EventVisualsButton({ text, backgroundColor, style, onPress, ...button }: EventVisualsButtonProps) {
  const { palette } = useEventVisualsContext();
  const fill = { backgroundColor: backgroundColor ?? palette.button.backgroundActivePrimary };
  return (
    <LegacyButton {...button} onPress={() => onPress()} style={[!button.variant && fill, style]}>
      {text}
    </LegacyButton>
  );
}
