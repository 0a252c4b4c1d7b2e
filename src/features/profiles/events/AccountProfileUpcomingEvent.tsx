import { StyleSheet, View } from 'react-native';
import { getThisDayOfWeekOrDate } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';
import { useNow } from '@/platform/device/useNow';
import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { formatEventDateTime } from '@/shell/text/dates';
import { useAspectRatio } from '@/ui/foundation/media/useAspectRatio';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { type ProfileUpcomingEvent, previewOfUpcomingEvent } from './previews';

type Props = { event: ProfileUpcomingEvent; account: AccountPublicProfile };

export function AccountProfileUpcomingEvent({ event, account }: Props) {
  const now = useNow();
  const navigateToEvent = useNavigateToEvent();
  const { aspectRatio: flyerAspectRatio } = useAspectRatio({ img: event.flyer });
  const open = () =>
    navigateToEvent({ url: event.url, flyerAspectRatio, preRenderedEventDetails: previewOfUpcomingEvent(event) });

  if (new Date(event.endUtc) < now) return null; // the profile was read before
  return (
    <PressableScaled onPress={open} style={styles.card} animatedViewProps={{ style: styles.panel }}>
      <View style={styles.left}>
        <VexoImage
          source={{ uri: event.flyer }}
          placeholder={event.flyerBlurHash}
          contentFit="cover"
          style={styles.flyer}
        />
      </View>
      <View style={styles.right}>
        <View style={styles.facts}>
          <Paragraph
            variants={['xs', 'grey']}
          >{`${account.isMe ? 'Your' : `${account.firstName}'s`} Next Event`}</Paragraph>
          <Header variants={[getText(event, account, now).headerVariant]} numberOfLines={5}>
            {event.name}
          </Header>
          <Paragraph variants="grey" style={styles.date}>
            {formatEventDateTime(event.startUtc, event.timezone)}
          </Paragraph>
        </View>
        <Paragraph variants="xs">{getButtonText(account).buttonText}</Paragraph>
      </View>
    </PressableScaled>
  );
}

type Person = { firstName: string; isMe: boolean };
type Event = { name: string; startUtc: string; endUtc: string; timezone?: string };

const LONG_SENTENCE = 30;

/** The sentence about an event, and the header size that fits it, in which the card shows the name alone. */
function getText({ name, startUtc, endUtc, timezone }: Event, { firstName, isMe }: Person, now: Date) {
  const [going, went] = isMe
    ? ["You're going to", 'You went to']
    : [`${firstName} is going to`, `${firstName} went to`];
  const start = dateInZone(startUtc, timezone);
  const text =
    start > now
      ? `${going} ${name} ${getThisDayOfWeekOrDate(start, now)}`
      : `${new Date(endUtc) < now ? went : going} ${name}`;
  return { text, headerVariant: text.length > LONG_SENTENCE ? ('h5' as const) : ('h4' as const) };
}

const getButtonText = ({ isMe }: Person) => ({ buttonText: isMe ? 'View Event' : 'Get Tickets' });

const styles = StyleSheet.create({
  card: { marginHorizontal: Spacing.S },
  panel: {
    flexDirection: 'row',
    gap: Spacing.L,
    padding: Spacing.L,
    borderRadius: BorderRadius.S,
    backgroundColor: Colors.backgroundBlack,
  },
  left: { flex: 1, ...Shadows.dark },
  flyer: { width: '100%', aspectRatio: 1, borderRadius: BorderRadius.S },
  right: { flex: 2, justifyContent: 'space-between', gap: 8 },
  facts: { gap: Spacing.XS },
  date: { textTransform: 'capitalize' },
});
