/*
 * Draws the two kinds of row in a timeline: content beside a strip of vertical line, and a heading
 * for a day. The line is no single shape. Each content row draws an upper and a lower piece of its
 * own, so rows that are stacked read as one line. A row knows nothing of its neighbours, so the
 * caller has to say where the line begins and ends.
 */
import { parseISO } from 'date-fns';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { useNow } from '@/platform/device/useNow';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

type Props = PropsWithChildren<{
  /**
   * With a dot, the pieces leave room for it between them; without one they meet.
   */
  showDot?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /**
   * Hides both pieces, while `isFirstItem` hides the upper one and `isLastItem` the lower.
   */
  hideLine?: boolean;
  contentClassName?: string;
}>;

/** One row of a timeline, with its piece of the line. */
export const TimelineItemWrapper = ({
  showDot = false,
  isFirstItem = false,
  isLastItem = false,
  hideLine = false,
  contentClassName,
  children,
}: Props) => (
  <View className="flex-row gap-4">
    <View className="w-[5px] items-center">
      <Segment isHidden={hideLine || isFirstItem} isShort={!showDot} />
      {showDot && <View className="my-1 size-[5px] rounded-full bg-ring" />}
      <Segment isHidden={hideLine || isLastItem} isShort={!showDot} />
    </View>
    <View className={cn('flex-1', contentClassName)}>{children}</View>
  </View>
);

/**
 * A hidden piece loses its colour but keeps its share of the height, so a dot stays in the middle
 * of the first and last rows too.
 */
const Segment = ({ isHidden, isShort }: { isHidden: boolean; isShort: boolean }) => (
  <View className={cn('w-px flex-1 bg-muted-foreground/30', !isShort && 'min-h-2', isHidden && 'bg-transparent')} />
);

/** `date` is a day such as "2025-03-05". */
export function TimelineDateHeader({ date }: { date: string }) {
  const day = parseISO(date); // a day without a time is one of the phone's own zone here, unlike for `new Date`
  // For 2025-03-05 the year is left out during 2025 and written in any other year.
  const isThisYear = day.getFullYear() === useNow().getFullYear();
  return (
    <View role="heading" className="flex-row gap-1 py-3">
      <Text className="font-sans-medium text-sm">{formatDate(day, isThisYear ? 'MMM D' : 'MMM D, YYYY')}</Text>
      <Text className="text-muted-foreground text-sm">{formatDate(day, 'dddd')}</Text>
    </View>
  );
}
