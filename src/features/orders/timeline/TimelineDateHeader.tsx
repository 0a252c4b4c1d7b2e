import { parseISO } from 'date-fns';
import { View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { useNow } from '@/platform/device/useNow';
import { Text } from '@/ui/foundation/text/Text';

/** `date` is a day such as "2025-03-05". */
export function TimelineDateHeader({ date }: { date: string }) {
  const day = parseISO(date); // a day without a time is one of the phone's own zone here, unlike for `new Date`
  const isThisYear = day.getFullYear() === useNow().getFullYear();
  return (
    <View role="heading" className="flex-row gap-1 py-3">
      <Text className="font-sans-medium text-sm">{formatDate(day, isThisYear ? 'MMM D' : 'MMM D, YYYY')}</Text>
      <Text className="text-muted-foreground text-sm">{formatDate(day, 'dddd')}</Text>
    </View>
  );
}
