import { useState } from 'react';
import { View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { useTextScale } from '@/ui/foundation/text/useTextScale';
import { VexoMarkdown } from '@/ui/foundation/text/VexoMarkdown';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';

type Props = { text: string; collapsedHeight?: number; color?: string };

/** An organizer's words about a ticket, cut short until somebody wants to read on. */
export function TicketDescription({ text, collapsedHeight = 50, color }: Props) {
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
