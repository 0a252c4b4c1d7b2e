import { cva, type VariantProps } from 'class-variance-authority';
import { ActivityIndicator } from 'react-native';
import { NoToastHere } from '../overlays/NoToastHere';
import { Text } from '../text/Text';
import { cn } from '../tokens/cn';
import { ClassPressable, type ClassPressableProps, pressableSizes } from './ClassPressable';
import { isText } from './isText';

const boxClasses = cva('shrink-0 flex-row items-center justify-center gap-2', {
  variants: {
    variant: {
      default: 'bg-primary shadow-xs active:bg-primary/90',
      destructive: 'bg-destructive shadow-xs active:bg-destructive/90 dark:bg-destructive/60',
      outline: 'border border-border bg-surface shadow-xs active:bg-accent dark:border-input dark:active:bg-input/50',
      secondary: 'bg-secondary shadow-xs active:bg-secondary/80',
      ghost: '',
      link: '',
    },
    size: { ...pressableSizes, icon: 'size-10 sm:size-9' },
    shape: { default: 'rounded-lg', pill: 'rounded-full' },
    hover: { slide: 'transition-transform duration-200 ease-in-out hover:translate-x-1' },
  },
  defaultVariants: { variant: 'default', size: 'default', shape: 'default' },
});

const textClasses = cva('shrink text-center font-sans text-foreground text-sm', {
  variants: {
    variant: {
      default: 'text-primary-foreground',
      destructive: 'text-destructive-foreground',
      outline: '',
      secondary: 'text-secondary-foreground',
      ghost: '',
      link: 'text-primary',
    },
    size: { default: '', sm: '', lg: '', icon: '' },
    pressed: { true: '' },
  },
  compoundVariants: [
    { variant: ['outline', 'ghost'], pressed: true, className: 'text-accent-foreground' },
    { variant: 'link', pressed: true, className: 'underline' },
  ],
  defaultVariants: { variant: 'default', size: 'default' },
});

type ButtonLook = VariantProps<typeof boxClasses>;

/** A button's box as classes, for other controls that want its look. */
export const buttonVariants = ({ className, ...look }: ButtonLook & { className?: string } = {}) =>
  cn(boxClasses(look), className);

export const buttonTextVariants = (look?: VariantProps<typeof textClasses>) => cn(textClasses(look));

export type ButtonProps = ClassPressableProps &
  ButtonLook & {
    /** Disables the button and shows a spinner before its children. */
    loading?: boolean;
    /** False hides the spinner. */
    renderLoader?: boolean;
  };

/** The button of the class-name family. */
export function Button({
  variant,
  size,
  shape,
  hover,
  loading = false,
  renderLoader = true,
  disabled = false,
  className,
  children,
  ...pressable
}: ButtonProps) {
  return (
    <ClassPressable
      {...pressable}
      disabled={loading || disabled}
      aria-busy={loading}
      className={cn(disabled && 'opacity-50', buttonVariants({ variant, size, shape, hover }), className)}
      textClasses={(pressed) => buttonTextVariants({ variant, size, pressed })}
    >
      {loading && renderLoader && <ActivityIndicator size="small" style={{ marginRight: 8 }} />}
      {isText(children) ? <Text>{children}</Text> : children}
      <NoToastHere />
    </ClassPressable>
  );
}
