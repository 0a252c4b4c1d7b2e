import { ChevronLeft } from 'lucide-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import { useSafeGoBack } from './useSafeGoBack';

interface Props {
  onPress?: () => void;
  size?: number;
  iconColor?: string;
  /** Widens the touch area to the left without moving the chevron. */
  pixelOffset?: number;
  style?: StyleProp<ViewStyle>;
}

const BACK_ICON_SIZE = 20;

export function BackButton({
  onPress,
  size = BACK_ICON_SIZE,
  iconColor = Colors.white,
  pixelOffset = 0,
  style,
}: Props) {
  const { safeGoBack } = useSafeGoBack();
  // The touch area reaches over the chevron's edges and takes no room.
  const reach = Math.max((TOUCH_SIZE - size) / 2, 0);
  const left = Math.max(pixelOffset, reach);
  return (
    <Pressable
      role="button"
      aria-label="Back"
      {...onTouchDown(() => {
        haptic('light');
        (onPress ?? safeGoBack)();
      })}
      style={[style, { padding: reach, margin: -reach, paddingLeft: left, marginLeft: -left - 3 }]}
    >
      <ChevronLeft width={size} height={size} color={iconColor} />
    </Pressable>
  );
}
