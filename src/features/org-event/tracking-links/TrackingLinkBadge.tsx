import { LinearGradient } from 'expo-linear-gradient';
import { MousePointerClick, Ticket } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, Gradients } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';

const kinds = {
  clicks: { name: 'Clicks', color: Colors.badgeBlue, gradient: Gradients.badgeClicks, Icon: MousePointerClick },
  tickets: { name: 'Tickets sold', color: Colors.badgeOrange, gradient: Gradients.badgeTickets, Icon: Ticket },
  money: { name: 'Revenue', color: Colors.badgeGreen, gradient: Gradients.badgeMoney, Icon: undefined },
};

export function TrackingLinkBadge({ type, value }: { type: keyof typeof kinds; value: string }) {
  const { name, color, gradient, Icon } = kinds[type];
  return (
    <LinearGradient accessible aria-label={`${name}: ${value}`} colors={gradient} style={styles.pill}>
      {Icon && <Icon size={normalize(10)} color={color} />}
      <Paragraph variants="xs" style={{ color }}>
        {value}
      </Paragraph>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderRadius: 100,
  },
});
