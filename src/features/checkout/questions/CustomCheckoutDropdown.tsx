import { Fragment } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { Select, SelectContent, SelectGroup, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/Select';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import type { QuestionProps } from './QuestionProps';

export function CustomCheckoutDropdown({ response, control, palette }: QuestionProps) {
  const { fieldId, prompt, required, options = [] } = response;
  const { field } = useController({
    name: fieldId,
    control,
    rules: { required: required && `${prompt} is required` },
  });
  const chosen = options.find((option) => option === field.value);
  return (
    <Select
      value={chosen === undefined ? undefined : { label: chosen, value: chosen }}
      onValueChange={(option) => field.onChange(option?.value ?? '')}
    >
      <SelectTrigger
        aria-label={prompt}
        className="h-11 w-full border-0"
        style={{ backgroundColor: palette.inputBackground }}
      >
        <SelectValue placeholder="Select an option" style={{ color: palette.textPrimary }} />
      </SelectTrigger>
      <SelectContent className="w-full">
        <SelectGroup>
          {options.map((option, index) => (
            <Fragment key={option}>
              {index > 0 && <View style={{ height: 1, backgroundColor: setOpacity(palette.textPrimary, 0.1) }} />}
              <SelectItem label={option} value={option} />
            </Fragment>
          ))}
        </SelectGroup>
      </SelectContent>
    </Select>
  );
}
