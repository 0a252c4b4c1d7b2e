import { ticketHasWaitlistEnabled } from '@/domain/tickets/ticketSales';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { FeatureWalkthrough } from '@/features/walkthrough/FeatureWalkthrough';

interface Props {
  sale?: SaleList;
  lightMode: boolean;
}

/** Explains waitlists to people who meet their first one. */
export function WaitlistWalkthrough({ sale, lightMode }: Props) {
  const tickets = sale?.ticketGroups.flatMap((group) => group.tickets) ?? [];
  const hasWaitlist = tickets.some((ticket) => ticket.quantityAvailable <= 0 && ticketHasWaitlistEnabled(ticket));
  return (
    <FeatureWalkthrough
      dynamicConfigKey="waitlist_attendee_feature_walkthrough"
      dismissalKey="waitlist_attendee_feature_walkthrough"
      isEligibleToShow={() => hasWaitlist}
      lightMode={lightMode}
    />
  );
}
