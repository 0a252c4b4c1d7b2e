import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { PressableLine } from './card/PressableLine';

interface RowProps {
  leftComponent: ReactNode;
  rightComponent: ReactNode;
  topBorder?: boolean;
  onPress?: () => void;
  disabled?: boolean;
}

/** A line of an `EventCard`, under the event. */
export const EventCardBottomRow = ({ leftComponent, rightComponent, topBorder, ...press }: RowProps) => (
  <PressableLine
    {...press}
    className={cn(
      'flex-row items-start justify-between gap-4 bg-primary-foreground p-4',
      topBorder && 'border-border border-t',
    )}
  >
    {leftComponent}
    {rightComponent}
  </PressableLine>
);

export const EventCardIconText = ({ icon, text }: { icon: LucideIcon; text: string }) => (
  <View className="flex-row items-center gap-2">
    <Icon as={icon} size={16} className="text-muted-foreground" />
    <Text className="text-muted-foreground text-xs">{text}</Text>
  </View>
);

export const EventCardTextList = ({ texts }: { texts: string[] }) => (
  <View className="max-w-[50%] shrink items-end gap-2 overflow-hidden">
    {texts.map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two ticket types may have one name
      <Text key={index} numberOfLines={1} className="text-right text-muted-foreground text-xs">
        {text}
      </Text>
    ))}
  </View>
);
