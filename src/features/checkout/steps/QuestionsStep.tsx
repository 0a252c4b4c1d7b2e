import { type ReactNode, useEffect, useState } from 'react';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { getErrorCode } from '@/services/api/errors';
import { accountIdOf, getSession } from '@/services/session/session';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useToast } from '@/ui/foundation/overlays/Toast';
import {
  CustomCheckoutForm,
  useAnswerForm,
  useUploadAndSubmitCustomCheckoutFieldResponses,
} from '../CustomCheckoutForm';
import { type CheckoutQuestion, type CheckoutSummary, isOrdered, useUpdateCart, withoutAnswers } from '../cart';
import { useCreateFreeOrder } from '../payment/useCreateFreeOrder';
import type { ChosenFile } from '../questions/answers';
import { keepTyped, withTyped } from '../questions/typedAnswers';
import { FooterLink, StepLayout } from './StepLayout';

interface Props {
  cartId: string;
  summary: CheckoutSummary;
  questions: CheckoutQuestion[];
  /** The answers are all that an RSVP takes: its order follows at once. A cart that was filled before may cost more. */
  isRSVPEvent: boolean;
  header: ReactNode;
  /** The buyer is claiming a waitlist offer, and leaving declines it. */
  waitlistOffer: boolean;
  isDeclining: boolean;
  onClose: () => void;
  onAnswered: () => void;
  onPurchaseComplete: () => void;
}

/** What the organizer wants to know from everybody who comes. */
export function QuestionsStep({
  cartId,
  summary,
  questions,
  isRSVPEvent,
  header,
  waitlistOffer,
  isDeclining,
  onClose,
  onAnswered,
  onPurchaseComplete,
}: Props) {
  const { palette, eventId } = useEventPageContext();
  const { showFailure } = useToast();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();
  // When the form closes, its person may have signed out, and the page may show another event.
  const [begun] = useState(() => withTyped({ personId: accountIdOf(getSession().auth), eventId, cartId }));
  const { control, handleSubmit, formState, getValues, setValue } = useAnswerForm(questions, begun.answers);
  useEffect(() => () => keepTyped({ ...begun, answers: getValues() }), [begun, getValues]);

  const { mutateAsync: updateCart } = useUpdateCart({
    async onError(error) {
      // An earlier press may have made the order without a word, and its receipt comes by itself.
      const isDone = !!getErrorCode(error) && (await isOrdered(cartId));
      if (!isDone) showFailure(error, 'Checkout Error');
    },
  });
  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder({
    isRSVPEvent,
    onOrdered() {
      void trackAppsflyerPurchase({ ...withoutAnswers(summary), type: 'rsvp' });
      onPurchaseComplete();
    },
  });
  // The footer is unmounted while the keyboard is open, so a running upload lives here.
  const { submit, isUploadingFile } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: questions,
    cartId,
    eventId,
    async onSubmit(checkoutResponses) {
      const saved = await updateCart({ cartId, checkoutResponses }).catch(() => null); // a toast has told of the failure
      if (!saved) return;
      // A file that has arrived isn't sent again with the next answers to the same cart.
      for (const { fieldId, url } of checkoutResponses) {
        const file = getValues(fieldId);
        if (url && typeof file === 'object') setValue(fieldId, { ...(file as ChosenFile), url });
      }
      if (isRSVPEvent && summary.cartInfo.total === 0) await createFreeOrder({ cartId });
      else onAnswered();
    },
  });

  const isLoading = isUploadingFile || isOrdering;
  return (
    <StepLayout
      header={header}
      footer={
        <CustomCheckoutFormActionButtons
          isValid={formState.isValid}
          isDisabled={isLoading || isDeclining}
          waitlistOffer={waitlistOffer}
          onSubmit={submit}
          onClose={onClose}
        />
      }
    >
      <CustomCheckoutForm {...{ control, palette, isLoading }} checkoutFieldsAndResponses={questions} />
    </StepLayout>
  );
}

interface ActionButtonsProps {
  isValid: boolean;
  /** The answers are on their way, or the offer is being declined. */
  isDisabled: boolean;
  waitlistOffer: boolean;
  onSubmit: () => void;
  onClose: () => void;
}

const CustomCheckoutFormActionButtons = ({
  isValid,
  isDisabled,
  waitlistOffer,
  onSubmit,
  onClose,
}: ActionButtonsProps) => (
  <>
    <EventPageButton
      usePrimaryColor
      loading={isDisabled}
      disabled={isDisabled || !isValid}
      mixpanelParams={{ eventName: 'Mobile-  Continue Clicked-  Event Page Custom Fields ' }}
      onPress={onSubmit}
    >
      Continue
    </EventPageButton>
    <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isDisabled} onPress={onClose} />
  </>
);
