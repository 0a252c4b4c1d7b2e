import { Ellipsis } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { formatDate, TIME_12H_FORMAT } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder, useInputStateColor } from '@/features/event-visuals/EventVisualsInputBorder';
import { formatPrice } from '@/shell/text/money';
import { VexoContextMenu } from '@/ui/controls/context-menu/VexoContextMenu';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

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
    instant ? ` ${word} ${formatDate(dateInZone(instant, timezone), `MMM D, ${TIME_12H_FORMAT}`)}` : '';
  return (
    <Paragraph variants="small" numberOfLines={2} style={{ color }}>
      {`Valid${time('from', validAfter)}${time('until', validBefore)}`}
    </Paragraph>
  );
}

interface TicketActions {
  openEditor: () => void;
  onPressDelete: () => void;
  onPressDuplicate: () => void;
}

const ACTIONS = [
  { title: 'Edit', systemIcon: 'square.and.pencil' },
  { title: 'Delete', systemIcon: 'trash' },
  { title: 'Duplicate', systemIcon: 'doc.on.doc' },
] as const;

type MenuProps = TicketActions & { ticketName: string; buttonColor: string };

function TicketActionMenu({ ticketName, buttonColor, openEditor, onPressDelete, onPressDuplicate }: MenuProps) {
  const handlers: Record<string, () => void> = { Edit: openEditor, Delete: onPressDelete, Duplicate: onPressDuplicate };
  return (
    <View style={styles.menu}>
      <VexoContextMenu dropdownMenuMode actions={ACTIONS} onPress={({ nativeEvent }) => handlers[nativeEvent.name]()}>
        <View accessible aria-label={`Options for ${ticketName}`} style={styles.menuButton}>
          <Ellipsis size={16} color={buttonColor} />
        </View>
      </VexoContextMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: Spacing.XXS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  name: { flexShrink: 1 },
  // The touch area reaches into the row's margin.
  menu: { marginVertical: -Spacing.M, marginRight: -Spacing.S },
  menuButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
