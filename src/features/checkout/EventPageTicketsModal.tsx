import type { Control } from 'react-hook-form';
import type { WaitlistEntry } from '@/features/waitlist/waitlistEntry';
import type { RouterOutputs } from '@/services/api/trpc';

/** The height of the purchase row, which the page keeps free below its content. */
export const MIN_PURCHASE_ROW_HEIGHT = 75;

type SaleList = RouterOutputs['events']['getEventTickets'];

export interface EventPageTicketsModalProps {
  /** Absent until the first answer. */
  eventTickets?: SaleList;
  eventName: string;
  eventType: { isRSVPEvent: boolean; eventHasCustomCheckoutFields: boolean };
  /** The event has terms of its own. */
  eventHasTos: boolean;
  currencySymbol: string;
  checkoutInfoProps: {
    groupId: string;
    eventName: string;
    orgName: string;
    isVerified?: boolean;
    venueName: string;
    groupImage?: string;
    formattedDate: string;
  };
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  onUpdateCanViewerPurchaseTickets: (canPurchase: boolean) => void;
  passwordControl: Control<{ password: string }>;
  passwordResult?: 'valid' | 'invalid';
  onPasswordSubmit: () => void;
  refetchTickets: () => void;
  isFetchingTickets: boolean;
  isFetchingEventData: boolean;
  mixpanelEventParams: { isRSVPEvent: boolean } & Record<string, unknown>;
  /** The viewer's open offer for this event, with the time that is left. */
  waitlistEntry?: WaitlistEntry & { countdownDisplayTime: string; countdownDisplayMinutes: number };
}

/** The bottom of the event page: one button that always says the right thing, and the sheet where people buy. */
export function EventPageTicketsModal(_: EventPageTicketsModalProps) {
  return null;
}
