import { Lock, ShoppingCart } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  ticket: { approvalRequired?: boolean | null; sellInMultiples?: boolean | null; purchaseMin?: number | null };
}

/** What people should know before they choose a ticket. */
export function TicketItemBadges({ ticket: { approvalRequired, sellInMultiples, purchaseMin } }: Props) {
  const { primary, backgroundPrimary } = useEventPageContext().palette;
  const badges = [
    { as: Lock, text: 'approval required', isShown: approvalRequired },
    { as: ShoppingCart, text: `${purchaseMin} pack`, isShown: sellInMultiples && purchaseMin },
  ];
  return badges
    .filter(({ isShown }) => isShown)
    .map(({ as: Glyph, text }) => (
      <View key={text} style={[styles.badge, { backgroundColor: primary }]}>
        <Glyph size={12} color={backgroundPrimary} />
        <Paragraph
          variants={['label', 'bold', 'uppercase']}
          style={{ color: backgroundPrimary, fontSize: EventTextSize.badge, flexShrink: 1 }}
        >
          {text}
        </Paragraph>
      </View>
    ));
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.XS,
    borderRadius: BorderRadius.S,
  },
});
