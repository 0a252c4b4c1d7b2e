import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { CheckoutQuestion } from './cart/records';
import { CustomCheckoutFormComponent } from './questions/CustomCheckoutFormComponent';
import type { QuestionProps } from './questions/QuestionProps';

interface Props extends Omit<QuestionProps, 'response'> {
  checkoutFieldsAndResponses: CheckoutQuestion[];
}

/** The organizer's questions to a buyer. Its form comes from `useAnswerForm`. */
export const CustomCheckoutForm = ({ checkoutFieldsAndResponses, ...question }: Props) => (
  <Animated.View
    entering={FadeIn}
    exiting={onLeaving(FadeOut)}
    style={[styles.panel, { backgroundColor: question.palette.backgroundLighter }]}
  >
    {checkoutFieldsAndResponses.map((response) => (
      <CustomCheckoutFormComponent key={response.fieldId} response={response} {...question} />
    ))}
  </Animated.View>
);

const styles = StyleSheet.create({
  panel: { gap: Spacing.XL, padding: Spacing.L, borderRadius: BorderRadius.M },
});
