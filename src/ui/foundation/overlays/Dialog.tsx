import { X } from 'lucide-react-native';
import { type ComponentProps, type PropsWithChildren, type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Icon } from '../icons/Icon';
import { Pressable } from '../press/Pressable';
import { TextClassContext } from '../text/Text';
import { cn } from '../tokens/cn';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { FocusScope } from './FocusScope';
import { DialogPrimitive } from './primitives';
import { useReaderLayer } from './readerLayers';

export const { Root: Dialog, Trigger: DialogTrigger, Portal: DialogPortal, Close: DialogClose } = DialogPrimitive;

interface DialogOverlayProps extends Omit<ViewProps, 'children'> {
  /** How long the fades in and out last, in milliseconds. */
  duration?: number;
  closeOnPress?: boolean;
  className?: string;
  children?: ReactNode | ((state: { pressed: false; hovered: false }) => ReactNode);
}

/** Dims the screen and holds the dialog in its middle. */
export function DialogOverlay({
  duration = 150,
  closeOnPress = true,
  className,
  children,
  ...view
}: DialogOverlayProps) {
  const { onOpenChange } = DialogPrimitive.useRootContext();
  return (
    <Animated.View
      {...useReaderLayer()}
      entering={FadeIn.duration(duration)}
      exiting={FadeOut.duration(duration)}
      style={StyleSheet.absoluteFill}
    >
      {/* Not around the dialog: a browser would take a press on the dialog for one on the overlay. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={() => closeOnPress && onOpenChange(false)}
      />
      <View
        {...view}
        className={cn('flex-1 items-center justify-center bg-black/80 p-2', className)}
        style={[styles.place, view.style]}
      >
        {typeof children === 'function' ? children({ pressed: false, hovered: false }) : children}
      </View>
    </Animated.View>
  );
}

type DialogContentProps = ComponentProps<typeof DialogPrimitive.Content> & {
  portalHost?: string;
  duration?: number;
  /** Without the close button the dialog closes only through its own buttons. */
  hideCloseButton?: boolean;
  className?: string;
};

export function DialogContent({
  portalHost,
  duration,
  hideCloseButton = false,
  className,
  children,
  ...content
}: DialogContentProps) {
  return (
    <DialogPortal hostName={portalHost}>
      <DialogOverlay duration={duration} closeOnPress={!hideCloseButton}>
        <DialogPrimitive.Content
          {...content}
          className={cn(
            'w-full max-w-lg shrink rounded-lg border border-border bg-background p-6 shadow-lg',
            className,
          )}
        >
          <DialogFocus />
          {/* Large letters can make it taller than the screen. The padding holds the touch area of the last button. */}
          <ScrollView
            alwaysBounceVertical={false}
            className="-mb-0.5 shrink grow-0"
            contentContainerClassName="gap-4 pb-0.5"
          >
            {children}
          </ScrollView>
          {!hideCloseButton && (
            <DialogClose
              aria-label="Close"
              hitSlop={12}
              className="absolute top-4 right-4 rounded-sm p-0.5 opacity-70 active:opacity-100"
            >
              <Icon as={X} size={18} className="text-accent-foreground" />
            </DialogClose>
          )}
        </DialogPrimitive.Content>
      </DialogOverlay>
    </DialogPortal>
  );
}

function DialogFocus() {
  const { onOpenChange } = DialogPrimitive.useRootContext();
  return <FocusScope onLeave={() => onOpenChange(false)} />;
}

type PartProps = PropsWithChildren<ViewProps & { className?: string }>;

export const DialogHeader = ({ className, ...view }: PartProps) => (
  <TextClassContext value="text-center sm:text-left">
    <View {...view} className={cn('gap-1.5', className)} />
  </TextClassContext>
);

/** The first child stands at the bottom. */
export const DialogFooter = ({ className, ...view }: PartProps) => (
  <View {...view} className={cn('flex-col-reverse gap-2 sm:flex-row sm:justify-end', className)} />
);

export const DialogTitle = ({ className, ...title }: ComponentProps<typeof DialogPrimitive.Title>) => (
  <DialogPrimitive.Title
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    {...title}
    className={cn(
      '-mb-0.5 pb-0.5 font-sans-medium text-foreground text-xl leading-none tracking-tight',
      useContext(TextClassContext),
      className,
    )}
  />
);

export const DialogDescription = ({
  className,
  ...description
}: ComponentProps<typeof DialogPrimitive.Description>) => (
  <DialogPrimitive.Description
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    {...description}
    className={cn('font-sans text-base text-muted-foreground', useContext(TextClassContext), className)}
  />
);

const styles = StyleSheet.create({ place: { pointerEvents: 'box-none' } });
