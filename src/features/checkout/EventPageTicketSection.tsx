import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { TicketGroup } from '@/features/event-data/useGetEventPageTickets';
import { EventPageTicketSelectItem, type TicketItemProps } from './tickets/EventPageTicketSelectItem';
import { TicketGroupDropdown } from './tickets/TicketGroupDropdown';

interface Props extends Omit<TicketItemProps, 'ticket'> {
  ticketGroups: TicketGroup[];
  showFeesInPrice?: boolean;
  /** Draws the rows in place of the event page's own, which always show prices with fees. */
  EventPageTicketItem?: ComponentType<TicketItemProps & { showFeesInPrice?: boolean }>;
}

/** The ticket types of an event in the organizer's groups. */
export const EventPageTicketSection = ({
  ticketGroups,
  EventPageTicketItem = EventPageTicketSelectItem,
  ...row
}: Props) => (
  <View className="gap-3">
    {ticketGroups.map(({ name, ungrouped, tickets }) => {
      const rows = tickets.map((ticket) => <EventPageTicketItem key={ticket.id} ticket={ticket} {...row} />);
      return ungrouped ? (
        <View key={name} className="gap-3">
          {rows}
        </View>
      ) : (
        <TicketGroupDropdown key={name} name={name} numberOfTickets={tickets.length}>
          {rows}
        </TicketGroupDropdown>
      );
    })}
  </View>
);
