import { type UseFormHandleSubmit, useForm } from 'react-hook-form';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { CheckoutQuestion } from './cart';
import { type AnswerForm, type ChosenFile, type QuestionProps, toAnswer, toForm } from './questions/answers';
import { CustomCheckoutFormComponent } from './questions/CustomCheckoutFormComponent';

interface Props extends Omit<QuestionProps, 'response'> {
  checkoutFieldsAndResponses: CheckoutQuestion[];
  /** The answers are on their way, and what is changed now would be lost. */
  isLoading: boolean;
}

/** The organizer's questions to a buyer. Its form comes from `useAnswerForm`. */
export const CustomCheckoutForm = ({ checkoutFieldsAndResponses, isLoading, ...question }: Props) => (
  <Animated.View
    entering={FadeIn}
    exiting={onLeaving(FadeOut)}
    // Keeps a browser's keyboard away, too.
    {...{ inert: isLoading }}
    style={[
      styles.panel,
      { backgroundColor: question.palette.backgroundLighter, pointerEvents: isLoading ? 'none' : 'auto' },
    ]}
  >
    {checkoutFieldsAndResponses.map((response) => (
      <CustomCheckoutFormComponent key={response.fieldId} response={response} {...question} />
    ))}
  </Animated.View>
);

/** Starts from the stored answers and follows them, but never over what somebody has typed since. */
export const useAnswerForm = (questions: CheckoutQuestion[], typed?: AnswerForm) =>
  useForm<AnswerForm>({ mode: 'onChange', values: toForm(questions, typed), resetOptions: { keepDirtyValues: true } });

interface Submission {
  handleSubmit: UseFormHandleSubmit<AnswerForm>;
  checkoutFieldsAndResponses: CheckoutQuestion[];
  /** The cart, or the transfer, that the questions came with. */
  cartId: string;
  eventId: string;
  onSubmit: (answered: CheckoutQuestion[]) => Promise<unknown>;
}

/** Stores the chosen files and hands over the questions with their answers. */
export function useUploadAndSubmitCustomCheckoutFieldResponses({
  handleSubmit,
  checkoutFieldsAndResponses: questions,
  cartId,
  eventId,
  onSubmit,
}: Submission) {
  const { showFailure } = useToast();
  const { isRunning, run } = useOneAtATime();
  const { mutateAsync: uploadFile } = useUploadCustomCheckoutFieldFile({
    onError: (error) => showFailure(error, 'Checkout Error'),
  });
  const upload = ({ name: fileName, dataUrl: base64File }: ChosenFile) =>
    uploadFile({ cartId, eventId, fileName, base64File });

  const submit = submitThroughResets(handleSubmit)(async (values) => {
    const answering = questions.map((question) => toAnswer(question, values[question.fieldId], upload));
    const answered = await Promise.all(answering).catch(() => null); // a toast has told of the failure
    if (answered) await onSubmit(answered);
  });
  return {
    submit() {
      Keyboard.dismiss();
      return run(submit);
    },
    isUploadingFile: isRunning,
  };
}

type Options = Parameters<typeof trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions>[0];

/** Ten megabytes take minutes on the line of a crowded place. */
const UPLOAD_MS = 5 * 60_000;

/** Stores a file and gives its key. The call holds the whole file, so nothing keeps it, and a second one takes as long. */
const useUploadCustomCheckoutFieldFile = (options?: Options) =>
  useWrite(
    trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions({
      ...options,
      gcTime: 0,
      trpc: { context: { timeoutMs: UPLOAD_MS, repeatedTimeoutMs: UPLOAD_MS } },
    }),
    { changes: 'nothing' },
  );

const styles = StyleSheet.create({
  panel: { gap: Spacing.XL, padding: Spacing.L, borderRadius: BorderRadius.M },
});
