import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import type { getColorInformationFromVibrantColor } from '@/ui/foundation/tokens/colorMath';

export type TicketTransferStep =
  'pending' | 'customFields' | 'confirmAccept' | 'confirmDecline' | 'ticketsAccepted' | 'ticketsDeclined' | 'invalid';

export const isConfirmation = (step: TicketTransferStep) => step === 'confirmAccept' || step === 'confirmDecline';

export const isOutcome = (step: TicketTransferStep) =>
  step === 'ticketsAccepted' || step === 'ticketsDeclined' || step === 'invalid';

/** The organizer's questions, each with what the recipient has said. */
export type Answers = NonNullable<TicketTransfer['checkoutResponses']>;

export interface StepProps {
  ticketTransfer: TicketTransfer;
  /** The colour of the flyer, and of the sheet. */
  vibrant: string;
  /** What stands out on the colour of the flyer. */
  colors: ReturnType<typeof getColorInformationFromVibrantColor>;
  updateStep: (step: TicketTransferStep) => void;
  track: TrackAction;
}

export type TrackAction = (eventName: string, actionTaken: 'accepted' | 'declined') => void;

export const hasQuestions = ({ checkoutResponses }: TicketTransfer) => !!checkoutResponses?.length;
