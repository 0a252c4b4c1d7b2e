import { useState } from 'react';
import { View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { VexoMarkdown } from '@/ui/foundation/text/VexoMarkdown';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';

const COLLAPSED_HEIGHT = 50;

/** An organizer's words about a ticket, cut short until somebody wants to read on. */
export function TicketDescription({ text }: { text: string }) {
  const { textTertiary } = useEventPageContext().palette;
  const [canExpand, setCanExpand] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <ExpandableText
        key={text}
        collapsedHeight={COLLAPSED_HEIGHT}
        gradientOpacity={0}
        isExpanded={isExpanded}
        onExpandableChange={setCanExpand}
      >
        <VexoMarkdown text={text} textColor={textTertiary} fontSize={EventTextSize.note} />
      </ExpandableText>
      {canExpand && (
        <Paragraph
          role="button"
          variants={['xs', 'underline']}
          style={{ color: textTertiary, paddingVertical: 12 }}
          onPress={() => setExpanded(!isExpanded)}
        >
          {isExpanded ? 'Show Less' : 'Show More'}
        </Paragraph>
      )}
    </View>
  );
}
