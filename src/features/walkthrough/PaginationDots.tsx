import { View } from 'react-native';
import { cn } from '@/ui/foundation/tokens/cn';

/** How far somebody is: the dots up to the current page are lit. */
export const PaginationDots = ({ count, selectedIndex }: { count: number; selectedIndex: number }) => (
  <View className="flex-row items-center justify-center gap-2">
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        className={cn('size-2 rounded-full', index <= selectedIndex ? 'bg-foreground' : 'bg-muted-foreground')}
      />
    ))}
  </View>
);
