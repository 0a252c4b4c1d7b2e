import { CheckboxGroup } from '@/ui/controls/choice/CheckboxGroup';
import type { QuestionProps } from './QuestionProps';

export const CustomCheckoutMultiSelectInput = ({ response, control, palette }: QuestionProps) => (
  <CheckboxGroup
    aria-label={response.prompt}
    name={response.fieldId}
    control={control}
    options={response.options ?? []}
    required={response.required}
    boxSize={15}
    color={palette.textPrimary}
  />
);
