import { Slot } from '@rn-primitives/slot';
import { cva, type VariantProps } from 'class-variance-authority';
import { type ComponentProps, type ComponentType, createContext, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { cn } from '../tokens/cn';
import { MAX_FONT_SCALE } from '../tokens/measures';

const textClasses = cva('text-base text-foreground', {
  variants: {
    variant: {
      default: 'font-sans text-base',
      h1: 'font-display-black text-4xl tracking-tight',
      h2: 'font-display-medium text-3xl tracking-tight',
      h3: 'font-display-medium text-2xl tracking-tight',
      h4: 'font-display-medium text-xl tracking-tight',
      h5: 'font-display-medium text-lg tracking-tight',
      h6: 'font-display-medium text-base tracking-tight',
      p: 'mt-3 text-base leading-7 sm:mt-6',
      blockquote: 'mt-4 border-l-2 pl-3 text-base italic sm:mt-6 sm:pl-6',
      code: 'rounded bg-muted px-[0.3rem] py-[0.2rem] font-mono text-sm',
      lead: 'text-muted-foreground text-xl',
      large: 'font-sans-bold text-lg',
      // Where a line is as high as its letters, Android needs the padding for their tails.
      small: '-mb-0.5 pb-0.5 font-sans-medium text-sm leading-none',
      muted: 'font-sans text-muted-foreground text-sm',
      xsmall: 'font-normal font-sans text-xs',
    },
    grow: { true: 'flex-1' },
  },
  defaultVariants: { variant: 'default' },
});

/** Classes that a container gives to the text inside it. They win over the text's variant. */
export const TextClassContext = createContext<string | undefined>(undefined);

type ClassTextProps = VariantProps<typeof textClasses> & {
  className?: string;
  /** Draws no text of its own: its look goes to its only child. */
  asChild?: boolean;
};

const classText = <Props extends object>(Element: ComponentType<Props>) =>
  function ClassText({ variant, grow, asChild = false, className, ...props }: ClassTextProps & Props) {
    const containerClasses = useContext(TextClassContext);
    const level = variant?.match(/^h([1-6])$/)?.[1];
    const Drawn = (asChild ? Slot : Element) as ComponentType<object>;
    const defaults = { maxFontSizeMultiplier: MAX_FONT_SCALE, ...(level && { role: 'heading', 'aria-level': level }) };
    return (
      <Drawn {...defaults} className={cn(textClasses({ variant, grow }), containerClasses, className)} {...props} />
    );
  };

export type TextProps = ClassTextProps & NativeTextProps & { ref?: Ref<NativeText> };

/** Text of the class-name family. */
export const Text = classText<NativeTextProps & { ref?: Ref<NativeText> }>(NativeText);
export const AnimatedText = classText<ComponentProps<typeof Animated.Text>>(Animated.Text);
