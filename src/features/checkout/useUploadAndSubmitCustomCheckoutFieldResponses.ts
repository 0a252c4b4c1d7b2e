import type { UseFormHandleSubmit } from 'react-hook-form';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { CheckoutQuestion } from './cart/records';
import { type AnswerForm, type ChosenFile, toAnswer } from './questions/answers';
import { useUploadCustomCheckoutFieldFile } from './questions/useUploadCustomCheckoutFieldFile';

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

  const submit = handleSubmit(async (values) => {
    const answering = questions.map((question) => toAnswer(question, values[question.fieldId], upload));
    const answered = await Promise.all(answering).catch(() => null); // a toast has told of the failure
    if (answered) await onSubmit(answered);
  });
  return { submit: () => run(submit), isUploadingFile: isRunning };
}
