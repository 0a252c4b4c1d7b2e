import { type LucideIcon, Ticket } from 'lucide-react-native';
import type { ReactElement } from 'react';
import type { OrderTicket } from '@/features/order-data/AccountOrder';
import { getTicketCountsAndNames, getTicketListDisplayStrings } from './card/ticketLabels';
import { EventCardBottomRow, EventCardIconText, EventCardTextList } from './EventCardBottomRow';

/** A row is an element, not a component: a component made anew with each draw would be mounted anew. */
export type EventCardRow = ReactElement;

type Press = [onPress?: () => void, disabled?: boolean];

export const getRegularTicketsRow = (tickets: OrderTicket[], topBorder = false): EventCardRow => (
  <RegularTicketsRow texts={labelsOf(tickets)} topBorder={topBorder} />
);

export const getBelowCardRow = (
  texts: string[],
  icon: LucideIcon,
  text: string,
  ...[onPress, disabled]: Press
): EventCardRow => <BelowCardGenericRow texts={texts} icon={icon} text={text} onPress={onPress} disabled={disabled} />;

export const getStandardBelowCardRow = (tickets: OrderTicket[], icon: LucideIcon, text: string, ...press: Press) =>
  getBelowCardRow(labelsOf(tickets), icon, text, ...press);

const labelsOf = (tickets: OrderTicket[]) => getTicketListDisplayStrings(getTicketCountsAndNames(tickets));

const RegularTicketsRow = ({ texts, topBorder }: { texts: string[]; topBorder: boolean }) => (
  <EventCardBottomRow
    topBorder={topBorder}
    leftComponent={<EventCardIconText icon={Ticket} text="Your tickets" />}
    rightComponent={<EventCardTextList texts={texts} />}
  />
);

interface BelowCardRowProps {
  texts: string[];
  icon: LucideIcon;
  text: string;
  onPress?: () => void;
  disabled?: boolean;
}

const BelowCardGenericRow = ({ texts, icon, text, ...press }: BelowCardRowProps) => (
  <EventCardBottomRow
    {...press}
    topBorder
    leftComponent={<EventCardIconText icon={icon} text={text} />}
    rightComponent={<EventCardTextList texts={texts} />}
  />
);
