import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { EventLineUp } from '@/domain/events/lineupSchema';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import type { EventPagePalette } from './getEventPagePalette';

interface Props {
  lineupItem: EventLineUp;
  /** The event's time zone. */
  timezone?: string;
  palette: EventPagePalette;
  /** Cuts a long description short. */
  descriptionLines?: number;
  /** Without it the picture can't be pressed. */
  onPressLineupItem?: (lineupItem: EventLineUp) => void;
}

const PICTURE_SIZE = 125;

/** One act: who, what and when. */
export function LineupItem({ lineupItem, timezone, palette, descriptionLines, onPressLineupItem }: Props) {
  const { name, avi, description, time } = lineupItem;
  return (
    <>
      <Paragraph
        variants={['semibold', 'center']}
        style={[styles.text, { color: palette.textPrimary, fontSize: EventTextSize.body }]}
      >
        {name}
      </Paragraph>
      <View style={styles.middle}>
        <PressableScaled
          scaleTo={0.9}
          role={onPressLineupItem ? 'button' : undefined}
          aria-label={onPressLineupItem && `Open the link of ${name}`}
          disabled={!onPressLineupItem}
          onPress={() => onPressLineupItem?.(lineupItem)}
        >
          <VexoImage source={{ uri: avi }} recyclingKey={avi} style={styles.picture} />
        </PressableScaled>
      </View>
      {!!description && (
        <Paragraph
          variants={['small', 'center']}
          numberOfLines={descriptionLines}
          style={[styles.text, { color: palette.textSecondary }]}
        >
          {description}
        </Paragraph>
      )}
      <Paragraph variants={['xs', 'grey']} style={{ color: palette.textSecondary }}>
        {formatTime(time, timezone)}
      </Paragraph>
    </>
  );
}

/** Without an announced end the line stays open, and without any time there is none. */
function formatTime(time: EventLineUp['time'], timezone?: string) {
  const clock = (instant?: string) => (instant ? formatDate(dateInZone(instant, timezone), 'h:mm A') : '');
  return time?.start || time?.end ? `${clock(time.start)} - ${clock(time.end)}` : '';
}

const styles = StyleSheet.create({
  text: { maxWidth: '100%' }, // else a long word is cut at the edges of a narrow cell
  middle: { flexGrow: 1, justifyContent: 'center' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: BorderRadius.XS },
});
