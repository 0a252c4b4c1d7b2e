import { ChevronRight } from 'lucide-react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { TicketGroup } from '@/features/event-data/useGetEventPageTickets';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { EventPageTicketSelectItem, type TicketItemProps } from './tickets/EventPageTicketSelectItem';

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

type DropdownProps = PropsWithChildren<{ name: string; numberOfTickets: number }>;

/** A closed group keeps its rows, and with them what was chosen. */
function TicketGroupDropdown({ name, numberOfTickets, children }: DropdownProps) {
  const { primary, contrastingColor } = useEventPageContext().palette;
  const dropdown = useDropdownAnimation({ dropdownAnimationDurationMs: Math.max(500, 150 * numberOfTickets) });
  const { isExtended, toggleExtended, arrowAnimatedStyle } = dropdown;

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExtended}
        onPress={toggleExtended}
        style={[styles.header, { backgroundColor: primary }]}
      >
        <Paragraph variants={['medium', 'bold']} style={[styles.name, { color: contrastingColor }]}>
          {name}
        </Paragraph>
        <Animated.View style={arrowAnimatedStyle}>
          <ChevronRight size={16} color={contrastingColor} />
        </Animated.View>
      </Pressable>
      <DropdownContent dropdown={dropdown} style={styles.rows}>
        {children}
      </DropdownContent>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    borderRadius: BorderRadius.S,
  },
  name: { flex: 1 },
  rows: { gap: Spacing.M, paddingTop: Spacing.M },
});
