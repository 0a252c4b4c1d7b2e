import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPublicSeries } from '@/domain/events/series';
import type { OpenEvent } from '@/features/event-data/useGetEventByUrl';
import { EventGroup } from '@/features/event-look/EventGroup';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageTitle } from '@/features/event-look/EventPageTitle';
import { EventPageVenueDate } from '@/features/event-look/EventPageVenueDate';
import { EventSeriesSignifier } from '@/features/event-look/EventSeriesSignifier';
import { useAudioContext } from '@/features/song/AudioContext';
import { SpotifySongComponent } from '@/features/song/SpotifySongComponent';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { IconSizing, Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import { SaveButton } from './SaveButton';

interface Props {
  event: OpenEvent;
  backgroundColorClassName: string;
}

/** What the event is, where and when, and who runs it. */
export function EventPageInfoContainer({ event, backgroundColorClassName }: Props) {
  const { palette } = useEventPageContext();
  const { eventData, groupData, attendeeData } = event;
  const { eventId, multiSessionEvent, song, startUtc, endUtc } = eventData;

  return (
    <View style={styles.block}>
      {isPublicSeries(multiSessionEvent) && (
        <View style={styles.series}>
          <EventSeriesSignifier
            mse={multiSessionEvent}
            source="event_page"
            textColor={palette.textPrimary}
            backgroundColorClassName={backgroundColorClassName}
          />
        </View>
      )}
      <View style={styles.line}>
        <EventGroup
          groupInfo={{
            groupId: groupData.groupId,
            name: groupData.groupName,
            aviUri: groupData.groupImage,
            verified: groupData.isVerified,
          }}
          textColor={palette.textPrimary}
        />
        <View style={styles.actions}>
          {!!eventId && <EventSong song={song} />}
          <SaveButton url={eventData.url} startUtc={startUtc} isSaved={attendeeData?.isLiked ?? false} />
        </View>
      </View>
      <View style={styles.title}>
        <EventPageTitle title={eventData.name} font={eventData.eventTitleFont} />
      </View>
      <EventPageVenueDate
        venueName={eventData.venueName || eventData.venueAddress}
        startUtc={new Date(startUtc)}
        endUtc={new Date(endUtc)}
        timezone={eventData.timezone}
        dateDisplayOptions={{ displayEndTime: eventData.displayEndTime }}
      />
      <EventPageShortDescription shortDescription={eventData.shortDescription} />
    </View>
  );
}

/** The song of the page on top. A page without one stops the last page's song, as it has no button for that. */
function EventSong({ song }: Pick<OpenEvent['eventData'], 'song'>) {
  const isFocused = useIsFocused();
  const { setSourceUri } = useAudioContext();
  const silence = useEffectEvent(() => void setSourceUri());
  const uri = song?.previewLink;

  useEffect(() => {
    if (isFocused && !uri) silence();
  }, [isFocused, uri]);

  return !!uri && <SpotifySongComponent inViewport={isFocused} link={song.link} uri={uri} size={IconSizing.L} />;
}

function EventPageShortDescription({ shortDescription }: { shortDescription?: string | null }) {
  const { palette } = useEventPageContext();
  if (!shortDescription) return null;
  return (
    <Paragraph
      variants="medium"
      style={{
        marginTop: Spacing['3XL'],
        color: palette.textSecondary,
        fontSize: EventTextSize.line,
        lineHeight: 28,
      }}
    >
      {shortDescription}
    </Paragraph>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  series: { marginBottom: Spacing.XL },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.M },
  actions: { flexDirection: 'row', alignItems: 'center', gap: TOUCH_SIZE - IconSizing.L },
  title: { marginTop: Spacing.XL, marginBottom: Spacing['3XL'] },
});
