import type { TicketTransfer } from '@/features/order-data/TicketTransfer';
import type { getColorInformationFromVibrantColor } from '@/ui/foundation/tokens/colorMath';

export type TicketTransferStep =
  'pending' | 'customFields' | 'confirmAccept' | 'confirmDecline' | 'ticketsAccepted' | 'ticketsDeclined' | 'invalid';

export interface StepProps {
  ticketTransfer: TicketTransfer;
  /** What stands out on the colour of the flyer. */
  colors: ReturnType<typeof getColorInformationFromVibrantColor>;
  goTo: (step: TicketTransferStep) => void;
  track: TrackAction;
}

export type TrackAction = (eventName: string, actionTaken: 'accepted' | 'declined') => void;

export const hasQuestions = ({ checkoutResponses }: TicketTransfer) => !!checkoutResponses?.length;
