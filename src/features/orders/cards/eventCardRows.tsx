import { type LucideIcon, Ticket } from 'lucide-react-native';
import type { OrderTicket } from '../AccountOrder';
import { EventCardBottomRow, EventCardIconText, EventCardTextList } from './EventCardBottomRow';
import { getTicketCountsAndNames, getTicketListDisplayStrings } from './ticketLabels';

const labelsOf = (tickets: OrderTicket[]) => getTicketListDisplayStrings(getTicketCountsAndNames(tickets));

export const getRegularTicketsRow = (tickets: OrderTicket[], topBorder = false) => (
  <EventCardBottomRow
    topBorder={topBorder}
    leftComponent={<EventCardIconText icon={Ticket} text="Your tickets" />}
    rightComponent={<EventCardTextList texts={labelsOf(tickets)} />}
  />
);

type Press = [onPress?: () => void, disabled?: boolean];

export const getBelowCardRow = (texts: string[], icon: LucideIcon, text: string, ...[onPress, disabled]: Press) => (
  <EventCardBottomRow
    topBorder
    leftComponent={<EventCardIconText icon={icon} text={text} />}
    rightComponent={<EventCardTextList texts={texts} />}
    onPress={onPress}
    disabled={disabled}
  />
);

export const getStandardBelowCardRow = (tickets: OrderTicket[], icon: LucideIcon, text: string, ...press: Press) =>
  getBelowCardRow(labelsOf(tickets), icon, text, ...press);
