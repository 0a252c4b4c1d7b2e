import { StyleSheet, View } from 'react-native';
import { HIDDEN_LOCATION_COPY } from '@/domain/events/eventDefaults';
import { EventGroup } from '@/features/event-look/EventGroup';
import { SpotifySongComponent } from '@/features/song/SpotifySongComponent';
import { formatEventDateTime } from '@/shell/text/dates';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EXPLORE_HEADER_TEXT, IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import { type ExploreCardProps, useIsCardSeen } from '../useExploreCard';
import { useStopPreviousSong } from '../useStopPreviousSong';
import { MuteToggleComponent, SaveToggle, ShareEventButton } from './actions';
import { ExploreEventCardInformation } from './ExploreEventCardInformation';

interface Props {
  card: ExploreCardProps;
  song?: { uri: string };
  videoProps?: { isVideoMuted: boolean; onVideoMuteToggle: () => void };
  onPressEventName: () => void;
  onPressEventCTA: () => void;
}

const GET_TICKETS = 'Get Tickets';
const ORGANIZER_COLOR = toRGBA(Colors.white, 0.75);

/** What, who, when and where, and what can be done about it. */
export function ExploreEventCardBody({ card, song, videoProps, onPressEventName, onPressEventCTA }: Props) {
  const { name, startUtc, timezone, location, ctaText, groupId, groupAvi, groupName, groupVerified, followsGroup } =
    card.event;
  const isSeen = useIsCardSeen(card);
  useStopPreviousSong(isSeen && !song);
  const hasPrice = ctaText.includes('from');

  return (
    <View pointerEvents="box-none" style={styles.body}>
      <View pointerEvents="box-none" style={styles.columns}>
        <View pointerEvents="box-none" style={styles.information}>
          <Header role="link" variants={['h2']} numberOfLines={3} onPress={onPressEventName} style={styles.name}>
            {name.trim()}
          </Header>
          <EventGroup
            groupInfo={{ groupId, aviUri: groupAvi, name: groupName, verified: groupVerified, followsGroup }}
            textColor={ORGANIZER_COLOR}
            maxWidth={followsGroup ? 230 : 300}
            style={styles.organizer}
          />
          <Paragraph variants="small" numberOfLines={2} style={EXPLORE_HEADER_TEXT}>
            {`${formatEventDateTime(startUtc, timezone)} at ${location || HIDDEN_LOCATION_COPY}`}
          </Paragraph>
        </View>
        <View style={styles.actions}>
          {videoProps && (
            <MuteToggleComponent
              inViewport={isSeen}
              isMuted={videoProps.isVideoMuted}
              onMuteToggle={videoProps.onVideoMuteToggle}
            />
          )}
          {song && <SpotifySongComponent uri={song.uri} inViewport={isSeen} size={IconSizing.L} />}
          <ShareEventButton card={card} />
          <SaveToggle card={card} />
        </View>
      </View>
      <LegacyButton variant="white" onPress={onPressEventCTA}>
        <Paragraph variants={['small', 'bold', 'black', 'center']}>
          {hasPrice ? GET_TICKETS : ctaText}
          {hasPrice && <Paragraph variants={['small', 'bold', 'grey']}>{ctaText.split(GET_TICKETS)[1]}</Paragraph>}
        </Paragraph>
      </LegacyButton>
    </View>
  );
}

ExploreEventCardBody.Skeleton = function ExploreEventCardBodySkeleton() {
  return (
    <View style={styles.skeleton}>
      <EventGroup.Skeleton />
      <ExploreEventCardInformation.Skeleton />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { gap: Spacing.L, paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
  columns: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.L },
  information: { flex: 1, gap: Spacing.S },
  // Two links lie close together: the name takes touches up to the friends above, the organizer over the date below.
  name: { fontSize: 23, lineHeight: 27, opacity: 0.8, paddingTop: Spacing.M, marginTop: -Spacing.M },
  organizer: { paddingTop: Spacing.S, marginTop: -Spacing.S, paddingBottom: 21, marginBottom: -21 },
  // The icons stand far enough apart that their touch areas don't overlap.
  actions: { gap: 2 * Spacing.L, paddingHorizontal: Spacing.XS, paddingBottom: Spacing.XS },
  skeleton: { gap: Spacing.S, marginBottom: Spacing.L },
});
