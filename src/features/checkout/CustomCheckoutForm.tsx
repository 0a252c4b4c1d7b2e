import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { CheckoutQuestion } from './cart/records';
import { CustomCheckoutDropdown } from './questions/CustomCheckoutDropdown';
import { CustomCheckoutFileUpload } from './questions/CustomCheckoutFileUpload';
import { CustomCheckoutMultiSelectInput } from './questions/CustomCheckoutMultiSelectInput';
import { CustomCheckoutTextInput } from './questions/CustomCheckoutTextInput';
import type { QuestionProps } from './questions/QuestionProps';

const inputs = {
  input: CustomCheckoutTextInput,
  checkboxes: CustomCheckoutMultiSelectInput,
  dropdown: CustomCheckoutDropdown,
  file_upload: CustomCheckoutFileUpload,
};

interface Props extends Omit<QuestionProps, 'response'> {
  checkoutFieldsAndResponses: CheckoutQuestion[];
}

/** The organizer's questions to a buyer. Its form comes from `useAnswerForm`. */
export const CustomCheckoutForm = ({ checkoutFieldsAndResponses, ...question }: Props) => (
  <Animated.View entering={FadeIn} style={[styles.panel, { backgroundColor: question.palette.backgroundLighter }]}>
    {checkoutFieldsAndResponses.map((response) => {
      const Input = inputs[response.type];
      return (
        <View key={response.fieldId} style={styles.question}>
          <Paragraph variants="small" style={{ color: question.palette.textPrimary }}>
            {response.prompt}
            {response.required && <Paragraph variants={['xs', 'error']}> * </Paragraph>}
          </Paragraph>
          {Input && <Input response={response} {...question} />}
        </View>
      );
    })}
  </Animated.View>
);

const styles = StyleSheet.create({
  panel: { gap: Spacing.XL, padding: Spacing.L, borderRadius: BorderRadius.M },
  question: { gap: Spacing.S },
});
