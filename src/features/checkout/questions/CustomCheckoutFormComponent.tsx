import { Fragment } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { CheckboxGroup } from '@/ui/controls/choice/CheckboxGroup';
import { Select, SelectContent, SelectGroup, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/Select';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { QuestionProps } from './answers';
import { CustomCheckoutFileUpload } from './CustomCheckoutFileUpload';

/** One question of the organizer. */
export const CustomCheckoutFormComponent = (question: QuestionProps) => (
  <View style={{ gap: Spacing.S }}>
    <CustomCheckoutFieldLabel
      prompt={question.response.prompt}
      required={question.response.required}
      color={question.palette.textPrimary}
    />
    <GetCustomCheckoutInput {...question} />
  </View>
);

type LabelProps = { prompt: string; required: boolean; color: string };

const CustomCheckoutFieldLabel = ({ prompt, required, color }: LabelProps) => (
  <Paragraph variants="small" style={{ color }}>
    {prompt}
    {required && <Paragraph variants={['xs', 'error']}> * </Paragraph>}
  </Paragraph>
);

const inputs = {
  input: CustomCheckoutTextInput,
  checkboxes: CustomCheckoutMultiSelectInput,
  dropdown: CustomCheckoutDropdown,
  file_upload: CustomCheckoutFileUpload,
};

/** A newer server may ask in ways that this app doesn't know. */
function GetCustomCheckoutInput(question: QuestionProps) {
  const Input = inputs[question.response.type];
  return Input ? <Input {...question} /> : null;
}

function CustomCheckoutTextInput({ response, control, palette }: QuestionProps) {
  return (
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
}

function CustomCheckoutMultiSelectInput({ response, control, palette }: QuestionProps) {
  return (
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
}

function CustomCheckoutDropdown({ response, control, palette }: QuestionProps) {
  const { fieldId, prompt, required, options = [] } = response;
  const { field } = useController({
    name: fieldId,
    control,
    rules: {
      validate: (choice) => !required || options.some((option) => option === choice) || `${prompt} is required`,
    },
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
