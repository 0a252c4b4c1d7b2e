import { ArrowRight, Building, CirclePlus, Eye, EyeOff, MapPin, Pencil, Trash } from 'lucide-react-native';
import { PressableScaled, type PressableScaledProps } from '@/ui/foundation/press/PressableScaled';
import { Sizing, Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';

const icons = {
  trash: { Glyph: Trash, isFilled: true },
  plus: { Glyph: CirclePlus, isFilled: false },
  pencil: { Glyph: Pencil, isFilled: true },
  building: { Glyph: Building, isFilled: false },
  arrowRight: { Glyph: ArrowRight, isFilled: false },
  'location-pin': { Glyph: MapPin, isFilled: false },
};

interface IconProps extends Omit<PressableScaledProps, 'children' | 'style'> {
  icon: keyof typeof icons;
  /** What a press does: the icon has no words. */
  'aria-label': string;
  color?: string;
  size?: number;
}

export function EventVisualsPressableIcon({ icon, color, size = 17, ...pressable }: IconProps) {
  const { palette } = useEventVisualsContext();
  const { Glyph, isFilled } = icons[icon];
  const ink = color ?? palette.accentColor;
  return (
    <PressableScaled {...pressable}>
      <Glyph size={size} color={ink} fill={isFilled ? ink : 'none'} />
    </PressableScaled>
  );
}

interface EyeProps {
  /** Names what is shown while the eye is open, such as "Show the end time". */
  'aria-label': string;
  eyeIsOpen: boolean;
  onPress: () => void;
  size?: number;
}

/** Shows or hides something on the event's page. */
export function EventVisualsPressableEye({ eyeIsOpen, size = Sizing.L, ...pressable }: EyeProps) {
  const { palette } = useEventVisualsContext();
  const Glyph = eyeIsOpen ? Eye : EyeOff;
  // A box cuts off touches beyond its own margin, so the eye keeps away from the edge.
  const marginRight = Math.max((TOUCH_SIZE - size) / 2 - Spacing.L, 0);
  return (
    <PressableScaled role="switch" aria-checked={eyeIsOpen} style={{ marginRight }} {...pressable}>
      <Glyph size={size} color={palette.textTertiary} />
    </PressableScaled>
  );
}
