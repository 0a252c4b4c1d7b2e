import {
  Camera,
  CircleCheck,
  CirclePlus,
  CircleX,
  Copy,
  Eye,
  Info,
  Link,
  Pencil,
  Settings,
  Share,
} from 'lucide-react-native';
import { PressableScaled, type PressableScaledProps } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';

const icons = {
  eye: { Glyph: Eye, label: 'View' },
  camera: { Glyph: Camera, label: 'Camera' },
  'x-circle': { Glyph: CircleX, label: 'Remove' },
  link: { Glyph: Link, label: 'Link' },
  edit: { Glyph: Pencil, label: 'Edit' },
  gear: { Glyph: Settings, label: 'Settings' },
  check: { Glyph: CircleCheck, label: 'Approve' },
  plus: { Glyph: CirclePlus, label: 'Add' },
  share: { Glyph: Share, label: 'Share' },
  copy: { Glyph: Copy, label: 'Copy' },
  info: { Glyph: Info, label: 'More information' },
};

export type IconButtonVariant = keyof typeof icons;

interface Props extends Pick<PressableScaledProps, 'onPress' | 'disabled' | 'mixpanelParams' | 'aria-label'> {
  variant?: IconButtonVariant;
  color?: string;
  size?: number;
}

/** A bare icon that can be pressed. It looks the same when it is disabled: give it a dimmer colour. */
export function IconButton({ variant = 'eye', color = Colors.white, size = 20, disabled, ...pressable }: Props) {
  const { Glyph, label } = icons[variant] ?? icons.eye;
  return (
    <PressableScaled
      key={variant}
      // A disabled icon counts as a picture, so that a press goes to what is around it.
      role={disabled ? 'img' : 'button'}
      disabled={disabled}
      aria-label={label}
      {...pressable}
    >
      <Glyph size={size} color={color} />
    </PressableScaled>
  );
}
