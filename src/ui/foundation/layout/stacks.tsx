import { cva, type VariantProps } from 'class-variance-authority';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { cn } from '../tokens/cn';

export const stackVariants = cva('flex', {
  variants: {
    direction: { row: 'flex-row', column: 'flex-col' },
    align: {
      start: 'items-start',
      center: 'items-center',
      end: 'items-end',
      stretch: 'items-stretch',
      baseline: 'items-baseline',
    },
    justify: {
      start: 'justify-start',
      center: 'justify-center',
      end: 'justify-end',
      between: 'justify-between',
      around: 'justify-around',
      evenly: 'justify-evenly',
    },
    gap: {
      0: 'gap-0',
      0.5: 'gap-0.5',
      1: 'gap-1',
      1.5: 'gap-1.5',
      2: 'gap-2',
      2.5: 'gap-2.5',
      3: 'gap-3',
      3.5: 'gap-3.5',
      4: 'gap-4',
      5: 'gap-5',
      6: 'gap-6',
      8: 'gap-8',
      10: 'gap-10',
      12: 'gap-12',
    },
    wrap: { true: 'flex-wrap', false: '' },
    grow: { true: 'flex-1', false: '' },
  },
  defaultVariants: { direction: 'column', align: 'start', justify: 'start', gap: 3, wrap: false, grow: false },
});

type StackProps = ComponentProps<typeof View> & VariantProps<typeof stackVariants>;

export function Stack({ direction, align, justify, gap, wrap, grow, className, ...view }: StackProps) {
  return <View className={cn(stackVariants({ direction, align, justify, gap, wrap, grow }), className)} {...view} />;
}

export function Row({ align = 'center', ...stack }: StackProps) {
  return <Stack direction="row" align={align} {...stack} />;
}

export function Column({ align = 'stretch', ...stack }: StackProps) {
  return <Stack direction="column" align={align} {...stack} />;
}

export const centerVariants = cva('', {
  variants: { axis: { both: 'items-center justify-center', x: 'justify-center', y: 'items-center' } },
  defaultVariants: { axis: 'both' },
});

type CenterProps = ComponentProps<typeof View> & VariantProps<typeof centerVariants>;

export function Center({ axis, className, ...view }: CenterProps) {
  return <View className={cn(centerVariants({ axis }), className)} {...view} />;
}
