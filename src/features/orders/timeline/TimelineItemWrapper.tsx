import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { cn } from '@/ui/foundation/tokens/cn';

type Props = PropsWithChildren<{
  showDot?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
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

const Segment = ({ isHidden, isShort }: { isHidden: boolean; isShort: boolean }) => (
  <View className={cn('w-px flex-1 bg-muted-foreground/30', !isShort && 'min-h-2', isHidden && 'bg-transparent')} />
);
