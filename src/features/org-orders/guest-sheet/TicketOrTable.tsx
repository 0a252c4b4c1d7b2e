import { HandPlatter, Ticket } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';

export function TicketOrTable({ type, name, quantity }: { type: 'ticket' | 'table'; name: string; quantity: number }) {
  const Picture = type === 'ticket' ? Ticket : HandPlatter;
  return (
    <View style={styles.row}>
      <Picture size={normalize(20)} color={Colors.primary} />
      <Paragraph variants={['primary', 'small']} style={styles.name}>
        {name} {quantity > 1 && `(x${quantity})`}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  name: { flex: 1 },
});
