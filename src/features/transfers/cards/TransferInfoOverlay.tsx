import { Ticket } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { Callout } from './DeprecatedCard';

interface Props {
  order: AccountOrder;
  recipient: string;
  transferItemIds: string[];
  textColor: string;
}

/** Which tickets go to whom, for the band of a card. */
export const transferCallout =
  (transfer: Omit<Props, 'textColor'>): Callout =>
  ({ textColor }) => <TransferInfoOverlay {...transfer} textColor={textColor} />;

const TransferInfoOverlay = ({ order, recipient, transferItemIds, textColor: color }: Props) => (
  <View style={styles.rows}>
    <Row label="Send" color={color}>
      {order.tickets
        .filter(({ id }) => transferItemIds.includes(id))
        .map(({ id, name }) => (
          <View key={id} style={styles.ticket}>
            <Ticket size={12} color={color} style={{ flexShrink: 0 }} />
            <Paragraph variants="small" numberOfLines={1} style={{ color, flexShrink: 1 }}>
              {name}
            </Paragraph>
          </View>
        ))}
    </Row>
    <Row label="To" color={color}>
      <Paragraph variants={['small', 'right']} style={{ color }}>
        {recipient}
      </Paragraph>
    </Row>
  </View>
);

const Row = ({ label, color, children }: PropsWithChildren<{ label: string; color: string }>) => (
  <View style={styles.row}>
    <Paragraph variants={['small', 'bold']} style={{ color }}>
      {label}
    </Paragraph>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: Spacing.XXL },
  row: { flexDirection: 'row', gap: Spacing.XL },
  content: { flex: 1, gap: Spacing.S },
  ticket: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Spacing.S },
});
