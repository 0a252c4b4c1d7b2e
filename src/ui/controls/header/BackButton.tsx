import { ChevronLeft } from 'lucide-react-native';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useSafeGoBack } from './useSafeGoBack';

interface Props {
  onPress?: () => void;
  size?: number;
  /** Widens the touch area to the left without moving the chevron. */
  pixelOffset?: number;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, size = 20, pixelOffset = 0, style }: Props) {
  const { safeGoBack } = useSafeGoBack();
  return (
    <Pressable
      role="button"
      aria-label="Back"
      hitSlop={10}
      onPressIn={() => {
        haptic('light');
        (onPress ?? safeGoBack)();
      }}
      style={[style, { paddingLeft: pixelOffset, marginLeft: -pixelOffset - 3 }]}
    >
      <ChevronLeft width={size} height={size} color={Colors.white} />
    </Pressable>
  );
}
