import { Plus } from 'lucide-react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';

export function HeaderPlusButton({ label, onPress }: { label: string; onPress: () => void }) {
  const touch = () => {
    haptic('light');
    onPress();
  };
  return (
    <Pressable role="button" aria-label={label} {...onTouchDown(touch)}>
      <Plus size={22} color={Colors.white} />
    </Pressable>
  );
}
