import {
  CustomCheckoutForm,
  useAnswerForm,
  useUploadAndSubmitCustomCheckoutFieldResponses,
} from '@/features/checkout/CustomCheckoutForm';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TicketTransferHeader } from '../frame/TicketTransferHeader';
import type { Answers, StepProps } from './step';
import { TicketTransferFooterButtons } from './TicketTransferFooterButtons';

interface Props extends StepProps {
  /** What was said before, for who comes back from the confirmation. */
  answers?: Answers;
  setCheckoutFieldsAndResponses: (answers: Answers) => void;
}

/** What the organizer wants to know from everybody who comes. */
export function PendingTicketCheckoutFields({
  ticketTransfer,
  colors,
  vibrant,
  updateStep,
  answers,
  setCheckoutFieldsAndResponses,
}: Props) {
  useHandleKeyboardEvents();
  const { _id, eventData, checkoutResponses = [] } = ticketTransfer;
  const questions = answers ?? checkoutResponses;
  const palette = getEventPagePalette({ accentColor: vibrant, lightMode: colors.lightMode });
  const isMounted = useIsMounted();
  const { control, handleSubmit, getValues } = useAnswerForm(questions);
  const { showToast } = useToast();
  const { submit, isUploadingFile } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: questions,
    cartId: _id,
    eventId: eventData.eventId,
    async onSubmit(answered) {
      if (!isMounted()) return; // an upload may end after "Back"
      setCheckoutFieldsAndResponses(answered);
      updateStep('confirmAccept');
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
    <>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        style={{ flex: 1, width: '100%' }}
        contentContainerStyle={{ gap: Spacing['3XL'] }}
      >
        <TicketTransferHeader title="Finish up to secure your tickets!" color={colors.textColor} />
        <CustomCheckoutForm
          control={control}
          palette={palette}
          checkoutFieldsAndResponses={questions}
          isLoading={isUploadingFile}
        />
      </BottomSheetScrollView>
      <TicketTransferFooterButtons
        colors={colors}
        primaryButtonProps={{
          text: 'Continue',
          onPress: proceed,
          loading: isUploadingFile,
          loadingBackground: palette.backgroundLighter,
        }}
        secondaryParagraphProps={{ text: 'Back', onPress: () => updateStep('pending') }}
      />
    </>
  );
}

/** Blanks are no answer, and neither are boxes of which none is ticked. */
function isBlank(value: unknown) {
  if (typeof value === 'string') return !value.trim();
  return !value || !Object.values(value).some(Boolean);
}
