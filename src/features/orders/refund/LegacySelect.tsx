import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/select/Select';

interface Props {
  'aria-label': string;
  placeholderText: string;
  items: readonly { label: string; value: string }[];
  value?: string;
  onValueChange: (value?: string) => void;
}

/** One of a few texts. */
export const LegacySelect = ({ placeholderText, items, value, onValueChange, ...trigger }: Props) => (
  <Select value={items.find((item) => item.value === value)} onValueChange={(item) => onValueChange(item?.value)}>
    <SelectTrigger {...trigger}>
      <SelectValue placeholder={placeholderText} />
    </SelectTrigger>
    <SelectContent>
      {items.map((item) => (
        <SelectItem key={item.value} {...item} />
      ))}
    </SelectContent>
  </Select>
);
