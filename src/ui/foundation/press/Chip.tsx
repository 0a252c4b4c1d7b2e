import { cva, type VariantProps } from 'class-variance-authority';
import { X } from 'lucide-react-native';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { cn } from '../tokens/cn';
import { ClassPressable, type ClassPressableProps, pressableSizes } from './ClassPressable';
import { isText } from './isText';

const boxClasses = cva('shrink-0 flex-row items-center justify-center gap-2 rounded-full border shadow-xs', {
  variants: {
    variant: {
      outline: 'border-border bg-surface active:bg-accent dark:border-input dark:active:bg-input/50',
      filled: 'border-transparent bg-secondary active:bg-secondary/80 dark:active:bg-secondary/70',
    },
    size: pressableSizes,
  },
  defaultVariants: { variant: 'outline', size: 'default' },
});

const textClasses = cva('font-sans text-foreground text-sm', {
  variants: {
    variant: { outline: '', filled: 'text-secondary-foreground' },
    size: { default: '', sm: '', lg: '' },
    pressed: { true: '' },
  },
  compoundVariants: [
    { variant: 'outline', pressed: true, className: 'text-accent-foreground' },
    { variant: 'filled', pressed: true, className: 'text-secondary-foreground/90' },
  ],
  defaultVariants: { variant: 'outline', size: 'default' },
});

type ChipLook = VariantProps<typeof boxClasses>;

export const chipVariants = ({ className, ...look }: ChipLook & { className?: string } = {}) =>
  cn(boxClasses(look), className);

export const chipTextVariants = (look?: VariantProps<typeof textClasses>) => cn(textClasses(look));

export type ChipProps = ClassPressableProps &
  ChipLook & {
    /** A close mark after the children. It has no press of its own: the whole chip is one target. */
    deleteIcon?: boolean;
  };

/** The chip of the class-name family. */
export function Chip({ variant, size, deleteIcon = false, disabled, className, children, ...pressable }: ChipProps) {
  return (
    <ClassPressable
      {...pressable}
      disabled={disabled}
      className={cn(disabled && 'opacity-50', chipVariants({ variant, size }), className)}
      textClasses={(pressed) => chipTextVariants({ variant, size, pressed })}
    >
      {isText(children) ? <Text>{children}</Text> : children}
      {deleteIcon && <Icon as={X} className="size-4" />}
    </ClassPressable>
  );
}
