/*
 * Shows a select in its usual and small size and disabled in two ways: through its trigger and
 * through its root. All four get their value and change handler from one `select` object, so they
 * show the same choice. The Clear button resets that choice from outside.
 */
import { useState } from 'react';
import {
  Select,
  SelectContent,
  SelectGroup,
  SelectItem,
  SelectLabel,
  type SelectOption,
  SelectSeparator,
  SelectTrigger,
  SelectValue,
} from '@/ui/controls/Select';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The values are these labels in lower case, 'Extra large' becoming 'extra large', so two labels
 * that differ just in case would collide, as would a label 'None' with the value of 'No shirt'.
 * The disabled entry is found by comparing the whole label: 'Large' is disabled, 'Extra large' is
 * not.
 */
const sizes = ['Small', 'Medium', 'Large', 'Extra large', 'As large as a tent, please', 'XXL', 'XXXL', 'Other'];

/**
 * Shared by the four selects, so a change to the list reaches them all. 'No shirt' is an ordinary
 * option with the value 'none', not the same as having nothing chosen.
 */
const Options = () => (
  <SelectContent>
    <SelectGroup>
      <SelectLabel>Shirts</SelectLabel>
      {sizes.map((size) => (
        <SelectItem key={size} value={size.toLowerCase()} label={size} disabled={size === 'Large'} />
      ))}
      <SelectSeparator />
      <SelectItem value="none" label="No shirt" />
    </SelectGroup>
  </SelectContent>
);

export function Selects() {
  const report = useReport();
  // Undefined means that nothing is chosen, which is the start and what Clear returns to. The
  // option is kept as it was reported, not reduced to its value, since `Select` takes a whole
  // option back.
  const [size, setSize] = useState<SelectOption>();
  const select = {
    value: size,
    // The option may be missing; undefined is then stored like any other result and counts as no
    // choice.
    onValueChange: (option?: SelectOption) => {
      report('onValueChange', option);
      setSize(option);
    },
  };
  return (
    <>
      <Specimen name="Select">
        <Select {...select}>
          <SelectTrigger aria-label="Shirt size">
            <SelectValue placeholder="Select an option" />
          </SelectTrigger>
          <Options />
        </Select>
        <Button size="sm" variant="outline" onPress={() => setSize(undefined)}>
          <Text>Clear</Text>
        </Button>
      </Specimen>
      <Specimen name="small; disabled by its trigger, by its root">
        <Select {...select}>
          <SelectTrigger size="sm" aria-label="Small">
            <SelectValue placeholder="Select an option" />
          </SelectTrigger>
          <Options />
        </Select>
        <Select {...select}>
          <SelectTrigger disabled aria-label="Disabled trigger">
            <SelectValue placeholder="Select an option" />
          </SelectTrigger>
          <Options />
        </Select>
        <Select {...select} disabled>
          <SelectTrigger aria-label="Disabled root">
            <SelectValue placeholder="Select an option" />
          </SelectTrigger>
          <Options />
        </Select>
      </Specimen>
    </>
  );
}
