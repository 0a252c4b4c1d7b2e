import { X } from 'lucide-react-native';
import { useEffect, useState } from 'react';
import { Keyboard, Linking, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Button } from '@/ui/foundation/press/Button';
import { BottomSheet, BottomSheetContent, BottomSheetView, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { THEME } from '@/ui/foundation/tokens/theme';
import { PaginationDots } from './PaginationDots';

export interface FeatureWalkthroughStep {
  title: string;
  description: string;
  imageUrl: string;
  lightModeImageUrl?: string;
  learnMoreUrl?: string;
  primaryButtonLabel: string;
  secondaryButtonLabel?: string;
}

interface Props {
  steps: FeatureWalkthroughStep[];
  lightMode: boolean;
  /** Runs however the sheet closes. */
  onClose: () => void;
}

const CORNER_RADIUS = 38;
const EDGE = 8;
const PICTURE_HEIGHT = 284;
/** What a page needs beside its picture. On a low screen the picture gives way. */
const TEXTS_HEIGHT = 360;
const MOTION = { duration: 450, easing: Easing.inOut(Easing.quad) };

/** A floating sheet of pages that opens by itself. */
export function FeatureWalkthroughModal({ steps, lightMode, onClose }: Props) {
  const [reached, setIndex] = useState(0);
  // The pages come from remote settings, which can change while the sheet is open.
  const index = Math.min(reached, steps.length - 1);
  const { ref, open, close } = useBottomSheet();
  const step = steps[index];
  const { learnMoreUrl } = step;
  const picture = (lightMode && step.lightModeImageUrl) || step.imageUrl;

  const { foreground, mutedForeground } = THEME[lightMode ? 'light' : 'dark'];
  const room = useWindowDimensions().height - useSafeAreaInsets().top - TEXTS_HEIGHT;

  useEffect(() => open(), [open]);

  function dismiss() {
    Keyboard.dismiss();
    close();
  }

  return (
    <BottomSheet lightMode={lightMode}>
      <BottomSheetContent
        ref={ref}
        detached
        bottomInset={2 * EDGE}
        style={{ marginHorizontal: EDGE }}
        backgroundStyle={{ borderRadius: CORNER_RADIUS }}
        handleComponent={null}
        animationConfigs={MOTION}
        onDismiss={onClose}
      >
        <BottomSheetView hadHeader={false} className="gap-4 pt-4">
          <View className="flex-row items-center justify-between">
            <View className="size-11" />
            <PaginationDots
              count={steps.length}
              selectedIndex={index}
              additive
              activeColor={foreground}
              inactiveColor={mutedForeground}
            />
            <Button variant="ghost" size="icon" className="size-11" aria-label="Close" onPress={dismiss}>
              <Icon as={X} size={16} />
            </Button>
          </View>
          <Text variant="h5" className="text-center">
            {step.title}
          </Text>
          <VexoImage
            source={{ uri: picture }}
            contentFit="contain"
            style={{ width: '100%', height: Math.min(PICTURE_HEIGHT, room) }}
          />
          <Text className="text-center">{step.description}</Text>
          <View className="gap-2">
            <Button shape="pill" size="sm" onPress={() => (index < steps.length - 1 ? setIndex(index + 1) : close())}>
              <Text className="font-sans-medium">{step.primaryButtonLabel}</Text>
            </Button>
            {!!step.secondaryButtonLabel && (
              <Button
                variant="link"
                size="sm"
                onPress={() => learnMoreUrl && Linking.openURL(learnMoreUrl).catch(() => {})}
              >
                {step.secondaryButtonLabel}
              </Button>
            )}
          </View>
        </BottomSheetView>
      </BottomSheetContent>
    </BottomSheet>
  );
}
