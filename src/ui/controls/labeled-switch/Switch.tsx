import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { SwitchPrimitive } from '@/ui/foundation/overlays/primitives';
import { cn } from '@/ui/foundation/tokens/cn';

/** Shows `checked` and asks for the other state when it is pressed. */
export const Switch = ({ className, ...root }: ComponentProps<typeof SwitchPrimitive.Root>) => (
  <SwitchPrimitive.Root
    hitSlop={{ top: 10, bottom: 10 }}
    {...root}
    className={cn(
      'h-6 w-11 shrink-0 justify-center rounded-full border border-transparent shadow-black/5 shadow-sm',
      root.checked ? 'bg-primary' : 'bg-input dark:bg-input/80',
      root.disabled && 'opacity-50',
      className,
    )}
  >
    <Animated.View
      className={cn(
        'size-5 rounded-full bg-background',
        root.checked ? 'dark:bg-primary-foreground' : 'dark:bg-foreground',
      )}
      style={[slide, { transform: [{ translateX: root.checked ? 20 : 0 }] }]}
    />
  </SwitchPrimitive.Root>
);

const slide = { transitionProperty: 'transform', transitionDuration: 150 } as const;
