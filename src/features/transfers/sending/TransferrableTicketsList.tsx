import { Ticket } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import type { OrderTicket, OutgoingTransfer } from '@/features/order-data/AccountOrder';
import { VexoSectionList } from '@/ui/controls/page-lists/VexoSectionList';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import { CheckCircle } from './CheckCircle';

interface Props {
  tickets: OrderTicket[];
  transfers: OutgoingTransfer[];
  selectedTicketIds: string[];
  onSelectTicket: (id: string) => void;
}

/** All tickets of an order: those that can be sent, and below them why the others can't. */
export function TransferrableTicketsList({ tickets, transfers, selectedTicketIds, onSelectTicket }: Props) {
  const groups = filterTicketsByTransferStatus(tickets, transfers);
  const sections = [
    { key: 'transferrable', heading: '', data: groups.transferrable },
    { key: 'nontransferrable', heading: 'Non-transferrable', data: groups.nonTransferrable },
    { key: 'pendingTransfer', heading: 'Pending transfer', data: groups.pendingTransfer },
    { key: 'acceptedTransfer', heading: 'Transferred', data: groups.acceptedTransfer },
    { key: 'scanned', heading: 'Scanned', data: groups.scanned },
  ].filter(({ data }) => data.length > 0);

  return (
    <VexoSectionList<OrderTicket, { heading: string }>
      sections={sections}
      extraData={selectedTicketIds}
      initialNumToRender={24}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => (section.heading ? <SectionHeader text={section.heading} /> : null)}
      renderItem={({ item }) => (
        <Item ticket={item} isSelected={selectedTicketIds.includes(item.id)} onPress={() => onSelectTicket(item.id)} />
      )}
    />
  );
}

function Item({ ticket, isSelected, onPress }: { ticket: OrderTicket; isSelected: boolean; onPress: () => void }) {
  return (
    <PressableScaled
      role="checkbox"
      aria-checked={isSelected}
      aria-label={ticket.name}
      disabled={!ticket.isTransferable}
      withHaptic
      onPress={onPress}
    >
      <View collapsable={false} style={[styles.row, !isSelected && styles.dim]}>
        <Ticket size={IconSizing.M} color={Colors.white} />
        <Paragraph variants="small" style={styles.name}>
          {ticket.name}
        </Paragraph>
        {ticket.isTransferable && <CheckCircle isChecked={isSelected} markColor={Colors.backgroundMedium} />}
      </View>
    </PressableScaled>
  );
}

const SectionHeader = ({ text }: { text: string }) => (
  <Paragraph role="heading" variants={['center', 'italic', 'grey']} style={styles.heading}>
    {text}
  </Paragraph>
);

type TicketState = 'transferrable' | 'nonTransferrable' | 'pendingTransfer' | 'acceptedTransfer' | 'scanned';

/** Each ticket in exactly one group. */
function filterTicketsByTransferStatus(tickets: OrderTicket[], transfers: OutgoingTransfer[]) {
  const groups: Record<TicketState, OrderTicket[]> = {
    transferrable: [],
    nonTransferrable: [],
    pendingTransfer: [],
    acceptedTransfer: [],
    scanned: [],
  };
  for (const ticket of tickets) groups[groupOf(ticket, transfers)].push(ticket);
  return groups;
}

function groupOf({ id, isTransferable, scanned }: OrderTicket, transfers: OutgoingTransfer[]): TicketState {
  const isIn = (wanted: OutgoingTransfer['status']) =>
    transfers.some(({ status, items }) => status === wanted && items.includes(id));
  if (isIn('pending')) return 'pendingTransfer';
  if (isIn('accepted')) return 'acceptedTransfer';
  if (isTransferable) return 'transferrable';
  return scanned ? 'scanned' : 'nonTransferrable';
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 54,
    paddingVertical: Spacing.M,
    paddingHorizontal: Spacing.XL,
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.backgroundMedium,
  },
  dim: { opacity: 0.5 },
  name: { flex: 1 },
  heading: { paddingVertical: Spacing.XS, backgroundColor: Colors.black },
});
