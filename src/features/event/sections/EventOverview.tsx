import { useState } from 'react';
import { View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageSection } from '@/features/event-look/EventPageSection';
import { ShowMoreSection } from '@/features/event-look/ShowMoreSection';
import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { VexoMarkdown } from '@/ui/foundation/text/VexoMarkdown';
import { Spacing } from '@/ui/foundation/tokens/measures';

const COLLAPSED_HEIGHT = 100;

/** What the organizer has to say about the event, in markdown. */
export function EventOverview({ description }: { description: string }) {
  const { palette } = useEventPageContext();
  const [isExpanded, setExpanded] = useState(false);
  const [canExpand, setCanExpand] = useState(false);

  return (
    <EventPageSection title="Details">
      <View style={{ gap: Spacing.L }}>
        <ExpandableText
          key={description}
          collapsedHeight={COLLAPSED_HEIGHT}
          gradientColor={palette.backgroundPrimary}
          isExpanded={isExpanded}
          onExpandableChange={setCanExpand}
        >
          <VexoMarkdown text={description} textColor={palette.textSecondary} />
        </ExpandableText>
        {canExpand && <ShowMoreSection isExpanded={isExpanded} onToggle={setExpanded} />}
      </View>
    </EventPageSection>
  );
}
