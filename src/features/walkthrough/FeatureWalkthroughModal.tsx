import { X } from 'lucide-react-native';
import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Button } from '@/ui/foundation/press/Button';
import { BottomSheet, BottomSheetContent, BottomSheetView, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { THEME } from '@/ui/foundation/tokens/theme';
import { PaginationDots } from './PaginationDots';

export interface FeatureWalkthroughModalStep {
  title: string;
  description: string;
  image?: ReactNode;
  primaryButtonLabel: string;
  secondaryButtonLabel?: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
}

interface Props {
  /** At least one page. */
  steps: FeatureWalkthroughModalStep[];
  isOpen: boolean;
  /** Told of every closing, whatever caused it. */
  onOpenChange: (isOpen: boolean) => void;
  initialStepIndex?: number;
  /** The main button of the last page was pressed. */
  onFinished?: () => void;
  lightMode?: boolean;
  className?: string;
  contentClassName?: string;
  textClassName?: string;
  contrastTextColorClassName?: string;
  buttonBackgroundColorClassName?: string;
  paginationDotColor?: string;
  paginationDotActiveColor?: string;
}

const CORNER_RADIUS = 38;
const EDGE = 8;
const MOTION = { duration: 450, easing: Easing.inOut(Easing.quad) };

/** A floating sheet of pages. */
export function FeatureWalkthroughModal({
  steps,
  isOpen,
  onOpenChange,
  initialStepIndex = 0,
  onFinished,
  lightMode = false,
  paginationDotColor = THEME.dark.mutedForeground,
  paginationDotActiveColor = THEME.dark.foreground,
  ...look
}: Props) {
  const [reached, setIndex] = useState(initialStepIndex);
  // The pages come from remote settings, which can change while the sheet is open.
  const index = Math.min(reached, steps.length - 1);
  const step = steps[index];
  const { ref, open, close } = useBottomSheet();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    if (!isOpen) return close();
    setIndex(initialStepIndex);
    open();
  }, [isOpen, initialStepIndex, open, close]);

  function goOn() {
    step.onPrimaryPress?.();
    if (index < steps.length - 1) return setIndex(index + 1);
    onFinished?.();
    close();
  }

  function dismiss() {
    Keyboard.dismiss();
    close();
  }

  return (
    <BottomSheet lightMode={lightMode} className={look.className}>
      <BottomSheetContent
        ref={ref}
        detached
        bottomInset={2 * EDGE}
        style={{ marginHorizontal: EDGE }}
        backgroundStyle={{ borderRadius: CORNER_RADIUS }}
        handleComponent={null}
        animationConfigs={MOTION}
        onDismiss={() => onOpenChange(false)}
      >
        <BottomSheetView
          hadHeader={false}
          className={cn('gap-4 pt-4', look.contentClassName)}
          style={{ paddingBottom: Math.max(bottom, 2 * EDGE) }}
        >
          <View className="flex-row items-center justify-between">
            <View className="size-11" />
            <PaginationDots
              count={steps.length}
              selectedIndex={index}
              additive
              activeColor={paginationDotActiveColor}
              inactiveColor={paginationDotColor}
            />
            <Button variant="ghost" size="icon" className="size-11" aria-label="Close" onPress={dismiss}>
              <Icon as={X} size={16} className={look.textClassName} />
            </Button>
          </View>
          <Text variant="h5" className={cn('text-center', look.textClassName)}>
            {step.title}
          </Text>
          {step.image && <View className="w-full overflow-hidden">{step.image}</View>}
          <Text className={cn('text-center', look.textClassName)}>{step.description}</Text>
          <View className="gap-2">
            <Button shape="pill" size="sm" className={look.buttonBackgroundColorClassName} onPress={goOn}>
              <Text className={cn('font-sans-medium', look.contrastTextColorClassName)}>{step.primaryButtonLabel}</Text>
            </Button>
            {!!step.secondaryButtonLabel && (
              <Button variant="link" size="sm" onPress={step.onSecondaryPress}>
                {step.secondaryButtonLabel}
              </Button>
            )}
          </View>
        </BottomSheetView>
      </BottomSheetContent>
    </BottomSheet>
  );
}
