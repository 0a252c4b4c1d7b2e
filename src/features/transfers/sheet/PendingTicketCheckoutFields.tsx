import { CustomCheckoutForm } from '@/features/checkout/CustomCheckoutForm';
import { useAnswerForm } from '@/features/checkout/useAnswerForm';
import { useUploadAndSubmitCustomCheckoutFieldResponses } from '@/features/checkout/useUploadAndSubmitCustomCheckoutFieldResponses';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { TicketTransfer } from '@/features/order-data/TicketTransfer';
import { BottomSheetScrollView } from '@/ui/foundation/overlays/BottomSheet';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { StepFrame } from './StepFrame';
import type { StepProps } from './step';

export type Answers = NonNullable<TicketTransfer['checkoutResponses']>;

interface Props extends StepProps {
  vibrant: string;
  onAnswered: (answers: Answers) => void;
}

/** What the organizer wants to know from everybody who comes. */
export function PendingTicketCheckoutFields({ ticketTransfer, colors, vibrant, goTo, onAnswered }: Props) {
  const { _id, eventData, checkoutResponses: questions = [] } = ticketTransfer;
  const { control, handleSubmit, getValues } = useAnswerForm(questions);
  const { showToast } = useToast();
  const { submit, isUploadingFile } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: questions,
    cartId: _id,
    eventId: eventData.eventId,
    async onSubmit(answers) {
      onAnswered(answers);
      goTo('confirmAccept');
    },
  });

  function proceed() {
    const missing = questions.filter(({ required, fieldId }) => required && isBlank(getValues(fieldId)));
    if (!missing.length) return void submit();
    const prompts = missing.map(({ prompt }) => prompt);
    const last = prompts.pop();
    const listed = prompts.length ? `${prompts.join(', ')} and ${last}` : last;
    showToast({ type: 'warning', title: 'Missing Required Fields', subtitle: `Please fill out: ${listed}` });
  }

  return (
    <StepFrame
      colors={colors}
      title="Finish up to secure your tickets!"
      action={{ text: 'Continue', onPress: proceed, loading: isUploadingFile }}
      secondAction={{ text: 'Back', onPress: () => goTo('pending') }}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} style={{ width: '100%' }}>
        <CustomCheckoutForm
          control={control}
          palette={getEventPagePalette({ accentColor: vibrant, lightMode: colors.lightMode })}
          checkoutFieldsAndResponses={questions}
        />
      </BottomSheetScrollView>
    </StepFrame>
  );
}

/** Blanks are no answer, and neither are boxes of which none is ticked. */
function isBlank(value: unknown) {
  if (typeof value === 'string') return !value.trim();
  return !value || !Object.values(value).some(Boolean);
}
