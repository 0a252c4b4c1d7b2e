import type { ReactNode } from 'react';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { CustomCheckoutForm } from '../CustomCheckoutForm';
import type { CheckoutQuestion } from '../cart/records';
import { useAnswerForm } from '../useAnswerForm';
import { useUploadAndSubmitCustomCheckoutFieldResponses } from '../useUploadAndSubmitCustomCheckoutFieldResponses';
import { FooterLink } from './FooterLink';
import { StepLayout } from './StepLayout';

interface Props {
  cartId: string;
  questions: CheckoutQuestion[];
  header: ReactNode;
  /** Leaving declines the offer that is being claimed. */
  waitlistOffer: boolean;
  isLoading: boolean;
  onClose: () => void;
  onSubmit: (answered: CheckoutQuestion[]) => Promise<unknown>;
}

/** What the organizer wants to know from everybody who comes. */
export function QuestionsStep({ cartId, questions, header, waitlistOffer, isLoading, onClose, onSubmit }: Props) {
  const { palette, eventId } = useEventPageContext();
  const { control, handleSubmit, formState } = useAnswerForm(questions);
  const { submit, isSubmitting } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: questions,
    cartId,
    eventId,
    onSubmit,
  });
  const isBusy = isSubmitting || isLoading;

  return (
    <StepLayout
      header={header}
      footer={
        <>
          <EventPageButton
            usePrimaryColor
            loading={isBusy}
            disabled={isBusy || !formState.isValid}
            mixpanelParams={{ eventName: 'Mobile-  Continue Clicked-  Event Page Custom Fields ' }}
            onPress={submit}
          >
            Continue
          </EventPageButton>
          <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isBusy} onPress={onClose} />
        </>
      }
    >
      <CustomCheckoutForm control={control} palette={palette} checkoutFieldsAndResponses={questions} />
    </StepLayout>
  );
}
