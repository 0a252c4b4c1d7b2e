import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import type { QuestionProps } from './QuestionProps';

export const CustomCheckoutTextInput = ({ response, control, palette }: QuestionProps) => (
  <LegacyInput
    name={response.fieldId}
    control={control}
    rules={{ required: response.required && `${response.prompt} is required` }}
    aria-label={response.prompt}
    returnKeyType="done"
    wrapperVariants={['no-border', 'small-corners']}
    wrapperStyles={{ backgroundColor: palette.inputBackground }}
    animateBorderColorOnFocus={false}
    isLightMode={palette.lightMode}
  />
);
