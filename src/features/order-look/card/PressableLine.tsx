import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { cn } from '@/ui/foundation/tokens/cn';

type Props = PropsWithChildren<{ className: string; onPress?: () => void; disabled?: boolean }>;

/** Dims under the finger. Without `onPress` it is no button. */
export const PressableLine = ({ className, onPress, disabled, children }: Props) =>
  onPress ? (
    <Pressable role="button" disabled={disabled} onPress={onPress} className={cn(className, 'active:opacity-70')}>
      {children}
    </Pressable>
  ) : (
    <View className={className}>{children}</View>
  );
