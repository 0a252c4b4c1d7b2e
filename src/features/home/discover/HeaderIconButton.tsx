/*
 * Draws an icon in a press target of 44, whose margins of -7 above and below leave it 30 in the
 * row: 44 - 14. A press gives a light haptic before it runs the action, and the back button hands
 * in the safe router's `back`.
 */
import { ChevronLeft, type LucideIcon } from 'lucide-react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { Icon } from '@/ui/foundation/icons/Icon';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';

type Props = { label: string; icon: LucideIcon; size: number; onPress: () => void };

/** A bare icon over a header's picture, in a row 30 high. */
export const HeaderIconButton = ({ label, icon, size, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    className="-my-[7px] size-11 items-center justify-center active:opacity-80"
    onPress={() => {
      haptic('light');
      onPress();
    }}
  >
    <Icon as={icon} size={size} strokeWidth={2} />
  </Pressable>
);

export function HeaderBackButton() {
  const { back } = useSafeRouter();
  return <HeaderIconButton label="Back" icon={ChevronLeft} size={28} onPress={back} />;
}
