import { View } from 'react-native';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { useNow } from '@/platform/device/useNow';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventPageContext } from './EventPageContext';

interface Props {
  venueName: string;
  startUtc: Date;
  endUtc: Date;
  timezone: string;
  dateDisplayOptions: { displayEndTime: boolean };
}

export function EventPageVenueDate({ venueName, startUtc, endUtc, timezone, dateDisplayOptions }: Props) {
  const now = useNow();
  const { palette } = useEventPageContext();
  const fontSize = EventTextSize.line;
  return (
    <View style={{ gap: Spacing.XS }}>
      <Paragraph variants="semibold" style={{ color: palette.textPrimary, fontSize }}>
        {venueName}
      </Paragraph>
      <Paragraph style={{ color: palette.textSecondary, fontSize }}>
        {getEventPageDateDisplay(startUtc, endUtc, timezone, now, dateDisplayOptions.displayEndTime)}
      </Paragraph>
    </View>
  );
}
