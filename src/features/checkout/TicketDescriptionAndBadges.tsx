import { Lock, ShoppingCart } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { useTextScale } from '@/ui/foundation/text/useTextScale';
import { VexoMarkdown } from '@/ui/foundation/text/VexoMarkdown';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

// The Markdown reader is large, so this stands apart from `TicketSelectItem`, whose rows don't all have a description.

type DescriptionProps = { text: string; collapsedHeight?: number; color?: string };

/** An organizer's words about a ticket, cut short until somebody wants to read on. */
export function TicketDescription({ text, collapsedHeight = 50, color }: DescriptionProps) {
  const { textTertiary } = useEventPageContext().palette;
  const textScale = useTextScale();
  const [canExpand, setCanExpand] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <ExpandableText
        key={text}
        collapsedHeight={collapsedHeight * textScale}
        gradientOpacity={0}
        isExpanded={isExpanded}
        onExpandableChange={setCanExpand}
      >
        <VexoMarkdown text={text} textColor={color ?? textTertiary} fontSize={EventTextSize.note} />
      </ExpandableText>
      {canExpand && (
        <Paragraph
          role="button"
          variants={['xs', 'underline']}
          style={{ color: color ?? textTertiary, paddingVertical: 14, marginVertical: -10 }}
          onPress={() => setExpanded(!isExpanded)}
        >
          {isExpanded ? 'Show Less' : 'Show More'}
        </Paragraph>
      )}
    </View>
  );
}

interface BadgesProps {
  ticket: { approvalRequired?: boolean | null; sellInMultiples?: boolean | null; purchaseMin?: number | null };
}

/** What people should know before they choose a ticket. */
export function TicketItemBadges({ ticket: { approvalRequired, sellInMultiples, purchaseMin } }: BadgesProps) {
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
