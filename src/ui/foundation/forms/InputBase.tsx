import { cva, type VariantProps } from 'class-variance-authority';
import type { ReactNode, Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { cn } from '../tokens/cn';
import { toRGBA } from '../tokens/colorMath';
import { FieldColors } from '../tokens/fieldColors';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { useTimedFocus } from './useFocusProgress';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

export const inputVariants = cva(
  'w-full min-w-0 flex-row items-center rounded-md px-3 font-sans text-foreground shadow-black/5 shadow-sm outline-none',
  {
    variants: {
      variant: {
        default: 'border border-input bg-surface',
        secondary: 'bg-secondary text-secondary-foreground shadow-none',
        opacity: 'bg-foreground/10 backdrop-blur-xl',
        ghost: 'border-0 bg-transparent shadow-none',
      },
      size: {
        default: 'h-10 py-1 text-base leading-5 sm:h-9 md:text-sm',
        xl: 'h-[52px] py-2 text-xl leading-6',
      },
    },
    defaultVariants: { variant: 'default', size: 'default' },
  },
);

export type InputBaseProps = TextInputProps &
  VariantProps<typeof inputVariants> & {
    ref?: Ref<TextInput>;
    error?: boolean;
    leftContent?: ReactNode;
    rightContent?: ReactNode;
    /** Room for content that somebody else draws over the field. */
    hasLeftContent?: boolean;
    hasRightContent?: boolean;
    disableFocusAnimation?: boolean;
  };

/** The field itself, with its focus border and the ring around it. */
export function InputBase({
  variant,
  size,
  editable = true,
  error = false,
  leftContent,
  rightContent,
  hasLeftContent = !!leftContent,
  hasRightContent = !!rightContent,
  disableFocusAnimation = false,
  className,
  style,
  onFocus,
  onBlur,
  ...textInput
}: InputBaseProps) {
  const { progress, focus, blur } = useTimedFocus();
  const color = error ? FieldColors.invalid : FieldColors.outline;
  const border = useColorBetween(progress, error ? color : toRGBA(color, 0.25), color);
  const ring = useColorBetween(progress, toRGBA(color, 0), toRGBA(color, 0.3));
  const hasOutline = variant !== 'ghost' && variant !== 'secondary';
  const isAnimated = hasOutline && !disableFocusAnimation;

  const field = (
    <AnimatedTextInput
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...textInput}
      editable={editable}
      aria-invalid={error}
      placeholderTextColorClassName="accent-muted-foreground/50"
      selectionColorClassName="accent-foreground"
      className={cn(
        inputVariants({ variant, size }),
        !editable && 'opacity-50',
        hasLeftContent && 'pl-10',
        hasRightContent && 'pr-10',
        className,
      )}
      style={[style, isAnimated && border]}
      onFocus={(event) => {
        focus();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        blur();
        onBlur?.(event);
      }}
    />
  );
  return hasOutline ? (
    <Animated.View pointerEvents="box-none" style={isAnimated && [HALO, ring]}>
      {field}
    </Animated.View>
  ) : (
    field
  );
}

const HALO = { borderRadius: 10, borderWidth: 3, margin: -4 };

const useColorBetween = (progress: SharedValue<number>, resting: string, focused: string) =>
  useAnimatedStyle(() => ({ borderColor: interpolateColor(progress.get(), [0, 1], [resting, focused]) }));
