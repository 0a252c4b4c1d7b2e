import { X } from 'lucide-react-native';
import { createContext, type ReactNode, useContext } from 'react';
import { type PressableProps, View, type ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Column, Row } from '@/ui/foundation/layout/stacks';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text, TextClassContext, type TextProps } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { useDismissal } from './useDismissal';

type Variant = 'default' | 'destructive';

const VariantContext = createContext<Variant>('default');
const useIsDestructive = () => useContext(VariantContext) === 'destructive';

interface AlertProps extends ViewProps {
  variant?: Variant;
  icon?: ReactNode;
  /** Shows the close button, and lets the banner close itself after `duration`. */
  dismissible?: boolean;
  open?: boolean;
  /** In milliseconds; 0 is for ever. */
  duration?: number;
  /** Runs when the banner closes itself. */
  handleDismiss?: () => void;
  className?: string;
}

/** A banner inside a page. For the system's alert see `@/platform/dialogs/alert`. */
export function Alert({
  variant = 'default',
  icon,
  children,
  dismissible = false,
  open = true,
  duration,
  handleDismiss,
  className,
  ...view
}: AlertProps) {
  const { isDrawn, dismiss } = useDismissal({ open, dismissible, duration, handleDismiss });
  if (!isDrawn) return null;
  return (
    <VariantContext value={variant}>
      <TextClassContext value={variant === 'destructive' ? 'text-destructive' : 'text-card-foreground'}>
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)}>
          <View
            role="alert"
            {...view}
            className={cn(
              'relative w-full rounded-lg border border-border bg-card/70 px-4 py-3',
              dismissible && 'pr-8 shadow-md',
              className,
            )}
          >
            {icon ? (
              <Row gap={3}>
                {icon}
                <Column grow gap={1}>
                  {children}
                </Column>
              </Row>
            ) : (
              <Column gap={1}>{children}</Column>
            )}
            {dismissible && <AlertCloseButton onClose={dismiss} />}
          </View>
        </Animated.View>
      </TextClassContext>
    </VariantContext>
  );
}

/** One line, unless `truncate` is false. */
export const AlertTitle = ({ className, truncate = true, ...text }: TextProps & { truncate?: boolean }) => (
  <Text
    numberOfLines={truncate ? 1 : undefined}
    {...text}
    className={cn('min-h-4 font-sans-medium text-sm tracking-tight', className)}
  />
);

export const AlertDescription = ({ className, ...text }: TextProps) => (
  <Text
    {...text}
    className={cn(
      'font-sans text-sm leading-relaxed',
      useIsDestructive() ? 'text-destructive' : 'text-muted-foreground',
      className,
    )}
  />
);

type CloseButtonProps = Omit<PressableProps, 'children' | 'onPress'> & { onClose?: () => void; className?: string };

export const AlertCloseButton = ({ onClose, className, ...pressable }: CloseButtonProps) => (
  <Pressable
    role="button"
    aria-label="Close"
    {...pressable}
    onPress={onClose}
    className={cn('absolute top-2 right-2 rounded-sm', className)}
  >
    <Icon as={X} className={cn('size-4', useIsDestructive() ? 'text-destructive/90' : 'text-foreground/70')} />
  </Pressable>
);
