import type { PropsWithChildren } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import type { FormTicket } from '@/domain/tickets/formTicket';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** What every input of the ticket editor gets. A change is merged into the newest ticket; an absent value clears. */
export interface TicketInputProps {
  ticket: FormTicket;
  onChangeTicket: (change: Partial<FormTicket>) => void;
}

/** The event that sells the ticket. */
export interface TicketEvent {
  eventId: string;
  groupId?: string;
  /** Absent until it is known. */
  currency?: string;
  currencySymbol: string;
  isMultiSession: boolean;
  startUtc?: string;
  endUtc?: string;
  timezone?: string;
}

export const ErrorLine = ({ message }: { message?: string }) =>
  !!message && (
    <Paragraph role="alert" variants={['small', 'center', 'error']} style={{ margin: Spacing.S }}>
      {message}
    </Paragraph>
  );

/** Six digits stay below the number that stands for "unlimited". */
export const WHOLE_NUMBER_FIELD = { keyboardType: 'number-pad', returnKeyType: 'done', maxLength: 6 } as const;

export function WaitlistOrganizerFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.WAITLIST_ORGANIZER_FACING}>{children}</BehindGate>;
}

/** The quantity and the prices stand in one column at the right. */
export const VALUE_COLUMN_WIDTH = 145;
