import { Check } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

type Props = { label: string; checked: boolean; onChange: (checked: boolean) => void };

export const LabeledCheck = ({ label, checked, onChange }: Props) => (
  <Pressable
    role="checkbox"
    aria-label={label}
    aria-checked={checked}
    onPress={() => onChange(!checked)}
    className="flex-1 flex-row items-center justify-between gap-3 active:opacity-60"
  >
    <Text className="shrink text-gray-400">{label}</Text>
    {checked ? <Check size={14} color={Colors.white} /> : <Text className="text-gray-500">Off</Text>}
  </Pressable>
);
