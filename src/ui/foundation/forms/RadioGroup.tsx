import type { ComponentProps } from 'react';
import { RadioGroupPrimitive as Primitive } from '../overlays/primitives';
import { cn } from '../tokens/cn';

export const RadioGroup = ({ className, ...group }: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root className={cn('gap-3', className)} {...group} />
);

export const RadioGroupItem = ({ className, ...item }: ComponentProps<typeof Primitive.Item>) => (
  <Primitive.Item
    hitSlop={14}
    className={cn(
      'aspect-square size-4 shrink-0 items-center justify-center rounded-full border border-input shadow-black/5 shadow-sm dark:bg-input/30',
      item.disabled && 'opacity-50',
      className,
    )}
    {...item}
  >
    <Primitive.Indicator className="size-2 rounded-full bg-primary" />
  </Primitive.Item>
);
