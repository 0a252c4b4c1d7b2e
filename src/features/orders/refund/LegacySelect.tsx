import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/select/Select';

interface Props {
  'aria-label': string;
  placeholderText: string;
  items: readonly { label: string; value: string }[];
  value?: string;
  onValueChange: (value?: string) => void;
}

// The list tells its entries apart by their values, so the entry for none needs one too.
const NONE = ' ';

/** One of a few texts, or none of them: the placeholder is the first entry. */
export const LegacySelect = ({ placeholderText, items, value, onValueChange, ...trigger }: Props) => (
  <Select
    value={items.find((item) => item.value === value) ?? { label: placeholderText, value: NONE }}
    onValueChange={(item) => onValueChange(item?.value === NONE ? undefined : item?.value)}
  >
    <SelectTrigger {...trigger}>
      <SelectValue placeholder={placeholderText} className={value ? undefined : 'text-muted-foreground'} />
    </SelectTrigger>
    <SelectContent>
      <SelectItem label={placeholderText} value={NONE} className="opacity-50" />
      {items.map((item) => (
        <SelectItem key={item.value} {...item} />
      ))}
    </SelectContent>
  </Select>
);
