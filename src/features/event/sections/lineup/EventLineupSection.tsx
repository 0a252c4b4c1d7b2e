import { useState } from 'react';
import { View } from 'react-native';
import type { EventLineUp } from '@/domain/events/lineupSchema';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageSection } from '@/features/event-look/EventPageSection';
import { ShowMoreSection } from '@/features/event-look/ShowMoreSection';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CollapsibleContainer } from './CollapsibleContainer';
import { ExternalLinkModal } from './ExternalLinkModal';
import { LineupGrid } from './LineupGrid';

const COLLAPSED_HEIGHT = 500;

type Props = { lineup: EventLineUp[]; timezone: string; performanceCategory?: string | null };

/** Who performs, under the title that the organizer chose. */
export function EventLineupSection({ lineup, timezone, performanceCategory }: Props) {
  const { palette } = useEventPageContext();
  const { trackEvent } = useMixpanel();
  const [isExpanded, setExpanded] = useState(false);
  const [canExpand, setCanExpand] = useState(false);
  // The sheet names the link until it has slid away.
  const [link, setLink] = useState('');
  const [isLinkOpen, setLinkOpen] = useState(false);

  const offerLink = ({ link }: EventLineUp) => {
    setLink(link);
    setLinkOpen(true);
    void trackEvent({ eventName: 'Mobile-  Lineup Picked-  Event Page', mixpanelEventParams: { link } });
  };

  return (
    <>
      <EventPageSection title={performanceCategory ?? ''}>
        <View style={{ gap: Spacing.L }}>
          <CollapsibleContainer
            collapsedHeight={COLLAPSED_HEIGHT}
            isExpanded={isExpanded}
            onCanExpandChange={setCanExpand}
            gradientColor={palette.backgroundPrimary}
          >
            <LineupGrid lineup={lineup} timezone={timezone} palette={palette} onPressLineupItem={offerLink} />
          </CollapsibleContainer>
          {canExpand && <ShowMoreSection isExpanded={isExpanded} onToggle={setExpanded} />}
        </View>
      </EventPageSection>
      <ExternalLinkModal isOpen={isLinkOpen} url={link} onClose={() => setLinkOpen(false)} />
    </>
  );
}
