import { Slot } from '@rn-primitives/slot';
import { cva, type VariantProps } from 'class-variance-authority';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text, TextClassContext } from '../text/Text';
import { cn } from '../tokens/cn';
import { isText } from './isText';

const boxClasses = cva(
  'shrink-0 flex-row items-center justify-center gap-1 overflow-hidden border border-border px-2 py-0.5',
  {
    variants: {
      variant: {
        default: 'border-transparent bg-primary',
        secondary: 'border-transparent bg-secondary',
        destructive: 'border-transparent bg-destructive',
        outline: '',
      },
      preset: { homeTab: 'border-transparent bg-primary px-1 py-0' },
      shape: { default: 'rounded-md', pill: 'rounded-full' },
    },
    defaultVariants: { variant: 'default', shape: 'default' },
  },
);

const textClasses = cva('font-sans text-xs', {
  variants: {
    variant: {
      default: 'text-primary-foreground',
      secondary: 'text-secondary-foreground',
      destructive: 'text-destructive-foreground',
      outline: 'text-foreground',
    },
    preset: { homeTab: 'truncate font-sans text-primary-foreground text-xs' },
  },
  defaultVariants: { variant: 'default' },
});

export const badgeVariants = (look?: VariantProps<typeof boxClasses>) => cn(boxClasses(look));
export const badgeTextVariants = (look?: VariantProps<typeof textClasses>) => cn(textClasses(look));

type BadgeProps = ViewProps &
  VariantProps<typeof boxClasses> & {
    ref?: Ref<View>;
    className?: string;
    /** Gives the look to the only child instead of wrapping it. */
    asChild?: boolean;
  };

/** A label box that can't be pressed. */
export function Badge({ variant, preset, shape, asChild = false, className, children, ...view }: BadgeProps) {
  const Box = asChild ? Slot : View;
  return (
    <TextClassContext value={badgeTextVariants({ variant, preset })}>
      <Box {...view} className={cn(badgeVariants({ variant, preset, shape }), className)}>
        {isText(children) ? <Text>{children}</Text> : children}
      </Box>
    </TextClassContext>
  );
}
