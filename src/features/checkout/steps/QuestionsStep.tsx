import type { ReactNode } from 'react';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { CustomCheckoutForm } from '../CustomCheckoutForm';
import type { CheckoutQuestion } from '../cart/records';
import { useAnswerForm } from '../useAnswerForm';
import { useUploadAndSubmitCustomCheckoutFieldResponses } from '../useUploadAndSubmitCustomCheckoutFieldResponses';
import { CustomCheckoutFormActionButtons } from './CustomCheckoutFormActionButtons';
import { StepLayout } from './StepLayout';

interface Props {
  cartId: string;
  questions: CheckoutQuestion[];
  header: ReactNode;
  /** The buyer is claiming a waitlist offer, and leaving declines it. */
  waitlistOffer: boolean;
  isLoading: boolean;
  onClose: () => void;
  onSubmit: (answered: CheckoutQuestion[]) => Promise<unknown>;
}

/** What the organizer wants to know from everybody who comes. */
export function QuestionsStep({ cartId, questions, header, waitlistOffer, isLoading, onClose, onSubmit }: Props) {
  const { palette, eventId } = useEventPageContext();
  const { control, handleSubmit, formState } = useAnswerForm(questions);
  // The footer is unmounted while the keyboard is open, so a running upload lives here.
  const { submit, isUploadingFile } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: questions,
    cartId,
    eventId,
    onSubmit,
  });

  return (
    <StepLayout
      header={header}
      footer={
        <CustomCheckoutFormActionButtons
          isValid={formState.isValid}
          isDisabled={isUploadingFile || isLoading}
          waitlistOffer={waitlistOffer}
          onSubmit={submit}
          onClose={onClose}
        />
      }
    >
      <CustomCheckoutForm control={control} palette={palette} checkoutFieldsAndResponses={questions} />
    </StepLayout>
  );
}
