import { Check } from 'lucide-react-native';
import { type PressableProps, View } from 'react-native';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props extends Omit<PressableProps, 'children' | 'onPress'> {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  toolTipText?: string;
}

export function LabeledCheck({ label, checked, onChange, toolTipText, ...pressable }: Props) {
  const isOn = checked && !pressable.disabled;
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isOn}
      onPress={() => onChange(!checked)}
      className="flex-1 flex-row items-center justify-between gap-3 active:opacity-60"
      {...pressable}
    >
      <View className="shrink flex-row items-center gap-2">
        <Text className="shrink text-gray-400">{label}</Text>
        {!!toolTipText && <ToolTip variant="info" text={toolTipText} />}
      </View>
      {isOn ? <Check size={14} color={Colors.white} /> : <Text className="text-gray-500">Off</Text>}
    </Pressable>
  );
}
