import { useForm } from 'react-hook-form';
import type { CheckoutQuestion } from './cart/records';
import { type AnswerForm, toForm } from './questions/answers';

/** Starts from the stored answers and follows them, but never over what somebody has typed since. */
export const useAnswerForm = (questions: CheckoutQuestion[]) =>
  useForm<AnswerForm>({ mode: 'onChange', values: toForm(questions), resetOptions: { keepDirtyValues: true } });
