import { View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CustomCheckoutDropdown } from './CustomCheckoutDropdown';
import { CustomCheckoutFileUpload } from './CustomCheckoutFileUpload';
import { CustomCheckoutMultiSelectInput } from './CustomCheckoutMultiSelectInput';
import { CustomCheckoutTextInput } from './CustomCheckoutTextInput';
import type { QuestionProps } from './QuestionProps';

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

const CustomCheckoutFieldLabel = ({
  prompt,
  required,
  color,
}: {
  prompt: string;
  required: boolean;
  color: string;
}) => (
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
