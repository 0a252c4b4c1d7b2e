import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/Select';
import { haptic } from '@/ui/foundation/press/haptics';
import { getParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props<Value> {
  'aria-label': string;
  options: { label: string; value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
  disabled?: boolean;
}

export function RecurrenceSettingsSelect<Value extends string | number | boolean>({
  options,
  value,
  onChange,
  ...trigger
}: Props<Value>) {
  const items = options.map(({ label, value }) => ({ label, value: String(value) }));
  const pick = (text?: string) => {
    const option = options.find(({ value }) => String(value) === text);
    if (option) onChange(option.value);
  };
  return (
    <Select
      className="shrink"
      value={items.find((item) => item.value === String(value))}
      onValueChange={(item) => pick(item?.value)}
      onOpenChange={() => haptic('medium')}
    >
      <SelectTrigger className="h-auto min-h-11 border-0 bg-transparent px-0 py-1 opacity-100 shadow-none" {...trigger}>
        <SelectValue
          placeholder=""
          numberOfLines={2}
          style={getParagraphStyles(['medium', 'right'], { color: Colors.systemGray })}
        />
      </SelectTrigger>
      <SelectContent align="end">
        {items.map((item) => (
          <SelectItem key={item.value} {...item} />
        ))}
      </SelectContent>
    </Select>
  );
}
