import { CirclePlus } from 'lucide-react-native';
import { View } from 'react-native';
import { formatDate, LONG_DAY_SHORT_DATE_FORMAT } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { MultiSessionChildEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

type NextEvent = Pick<MultiSessionChildEvent, 'url' | 'name' | 'startUtc' | 'endUtc' | 'timezone' | 'displayEndTime'>;

const dimmed = 'text-zinc-600 dark:text-white/40';

export function NextEventCard({ event }: { event: NextEvent }) {
  const { url, name, startUtc, endUtc, timezone, displayEndTime } = event;
  const { palette } = useEventPageContext();
  const navigateToEvent = useNavigateToEvent();
  const start = dateInZone(startUtc, timezone);
  const ends = displayEndTime === false ? [] : [dateInZone(endUtc, timezone)];
  const times = [start, ...ends].map((date) => formatDate(date, 'h:mma')).join(' - ');

  return (
    <PressableScaled role="link" scaleTo={0.95} withHaptic onPress={() => navigateToEvent({ url })}>
      <View className="size-64 justify-between rounded-2xl p-4" style={{ backgroundColor: palette.backgroundLighter }}>
        <View className="gap-1">
          <Paragraph variants={['large', 'semibold']} style={{ color: palette.invertedTextColor }}>
            {formatDate(start, LONG_DAY_SHORT_DATE_FORMAT)}
          </Paragraph>
          <Paragraph variants="small" numberOfLines={2} excludeDefaultColor className={dimmed}>
            {times}
          </Paragraph>
        </View>
        <View className="items-start gap-3">
          <Paragraph variants="small" numberOfLines={2} excludeDefaultColor className={dimmed}>
            {name}
          </Paragraph>
          <View
            className="flex-row items-center gap-1 rounded-full px-3 py-1.5"
            style={{ backgroundColor: palette.button.backgroundActivePrimary }}
          >
            <CirclePlus size={12} color={palette.button.textActivePrimary} />
            <Paragraph variants={['xs', 'semibold']} style={{ color: palette.button.textActivePrimary }}>
              Get Tickets
            </Paragraph>
          </View>
        </View>
      </View>
    </PressableScaled>
  );
}
