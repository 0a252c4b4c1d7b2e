import { Check } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { StaffOrder } from '@/features/org-orders/useGetOrderAndAccountData';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  order: StaffOrder;
  onOpenOrder: (orderId: string) => void;
  showingScannedTickets: boolean;
  showScannedTicketsHandler: () => void;
  numberOfScannedTickets: number;
}

export function OrderNumberAndShowScannedTickets({
  order,
  onOpenOrder,
  showingScannedTickets,
  showScannedTicketsHandler,
  numberOfScannedTickets,
}: Props) {
  const toggle = () => {
    showScannedTicketsHandler();
    haptic('light');
  };
  return (
    <View style={styles.row}>
      <Pressable role="link" onPress={() => onOpenOrder(order._id)} style={styles.pressable}>
        <Paragraph variants={['medium', 'bold', 'underline']}>{`Order #${order.number}`}</Paragraph>
      </Pressable>
      {numberOfScannedTickets > 0 && (
        <SquaredToggle enabled={showingScannedTickets} onToggle={toggle}>
          <Paragraph variants="xs" style={styles.shrinking}>
            Show scanned {pluralize('ticket', numberOfScannedTickets)}
          </Paragraph>
        </SquaredToggle>
      )}
    </View>
  );
}

type ToggleProps = PropsWithChildren<{ enabled: boolean; onToggle: () => void }>;

const SquaredToggle = ({ children, enabled, onToggle }: ToggleProps) => (
  <Pressable role="switch" aria-checked={enabled} onPress={onToggle} style={[styles.pressable, styles.shrinking]}>
    <View style={[styles.square, enabled && styles.filled]}>
      {enabled && <Check size={14} strokeWidth={3} color={Colors.black} />}
    </View>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.L },
  pressable: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, minHeight: 44 },
  shrinking: { flexShrink: 1 },
  square: {
    width: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 7,
    borderColor: Colors.greyLight,
  },
  filled: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
