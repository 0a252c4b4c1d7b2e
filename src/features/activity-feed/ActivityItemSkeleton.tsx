import { View } from 'react-native';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { cn } from '@/ui/foundation/tokens/cn';

/** Stands for a post that is on its way. */
export const ActivityItemSkeleton = ({ className }: { className?: string }) => (
  <View className={cn('flex-row gap-3 p-4', className)} aria-busy>
    <Skeleton width={40} height={40} className="rounded-full" />
    <View className="flex-1 gap-3">
      <View className="flex-row gap-2">
        <Skeleton width={128} height={14} />
        <Skeleton width={64} height={14} />
      </View>
      <Skeleton width="100%" height={14} />
      <View className="h-9" />
    </View>
  </View>
);
