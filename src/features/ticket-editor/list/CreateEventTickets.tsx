import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getAbsoluteTimeString } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder, useInputStateColor } from '@/features/event-visuals/EventVisualsInputBorder';
import { formatPrice } from '@/shell/text/money';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TicketActionMenu, type TicketActions } from './TicketActionMenu';

interface Look {
  currencySymbol: string;
  timezone?: string;
  /** Prices are being computed. */
  isLoading: boolean;
}

interface Props extends Look {
  tickets: EditorTicket[];
  openEditor: (ticket: EditorTicket, index: number) => void;
  onPressDelete: (index: number) => void;
  onPressDuplicate: (index: number) => void;
}

export const CreateEventTickets = ({ tickets, openEditor, onPressDelete, onPressDuplicate, ...look }: Props) =>
  tickets.map((ticket, index) => (
    <Ticket
      key={ticket.id ?? index}
      {...look}
      ticket={ticket}
      openEditor={() => openEditor(ticket, index)}
      onPressDelete={() => onPressDelete(index)}
      onPressDuplicate={() => onPressDuplicate(index)}
    />
  ));

type TicketProps = Look & TicketActions & { ticket: EditorTicket };

function Ticket({ ticket, currencySymbol, timezone, isLoading, ...actions }: TicketProps) {
  const { textTertiary } = useEventVisualsContext().palette;
  const color = useInputStateColor('inactive');
  const amount = ticket.totalPrice ?? ticket.price;
  return (
    <EventVisualsInputBorder>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Paragraph variants="small" numberOfLines={1} style={[styles.name, { color }]}>
            {ticket.name}
          </Paragraph>
          {isLoading ? (
            <ActivityIndicator size={16} color={textTertiary} />
          ) : (
            <Paragraph variants={amount ? 'small' : ['small', 'italic']} style={{ color }}>
              {amount ? formatPrice(amount, currencySymbol) : 'Free'}
            </Paragraph>
          )}
        </View>
        <Validity {...ticket.validity} timezone={timezone} color={textTertiary} />
      </View>
      <TicketActionMenu {...actions} ticketName={ticket.name} buttonColor={color} />
    </EventVisualsInputBorder>
  );
}

type ValidityProps = NonNullable<EditorTicket['validity']> & { timezone?: string; color: string };

function Validity({ validAfter, validBefore, timezone, color }: ValidityProps) {
  if (!validAfter && !validBefore) return null;
  const time = (word: string, instant?: string | null) =>
    instant ? ` ${word} ${getAbsoluteTimeString(dateInZone(instant, timezone))}` : '';
  return (
    <Paragraph variants="small" numberOfLines={1} style={{ color }}>
      {`Valid${time('from', validAfter)}${time('until', validBefore)}`}
    </Paragraph>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: Spacing.XXS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  name: { flexShrink: 1 },
});
