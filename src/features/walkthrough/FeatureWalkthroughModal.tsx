import { X } from 'lucide-react-native';
import { useEffect, useState } from 'react';
import { Linking, View } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { BottomSheet, BottomSheetContent, BottomSheetView, useBottomSheet } from '@/ui/foundation/overlays/BottomSheet';
import { Button } from '@/ui/foundation/press/Button';
import { Icon } from '@/ui/foundation/text/Icon';
import { Text } from '@/ui/foundation/text/Text';
import type { FeatureWalkthroughStep } from './FeatureWalkthrough';
import { PaginationDots } from './PaginationDots';

interface Props {
  steps: FeatureWalkthroughStep[];
  lightMode: boolean;
  /** Runs however the sheet closes. */
  onClose: () => void;
}

const CORNER_RADIUS = 38;
const EDGE = 8;

/** A floating sheet of pages that opens by itself. */
export function FeatureWalkthroughModal({ steps, lightMode, onClose }: Props) {
  const [index, setIndex] = useState(0);
  const { ref, open, close } = useBottomSheet();
  const step = steps[index];
  const { learnMoreUrl } = step;
  const picture = (lightMode && step.lightModeImageUrl) || step.imageUrl;

  useEffect(() => open(), [open]);

  return (
    <BottomSheet lightMode={lightMode}>
      <BottomSheetContent
        ref={ref}
        detached
        bottomInset={2 * EDGE}
        style={{ marginHorizontal: EDGE }}
        backgroundStyle={{ borderRadius: CORNER_RADIUS }}
        handleComponent={null}
        onDismiss={onClose}
      >
        <BottomSheetView hadHeader={false} className="gap-4 pt-4">
          <View className="flex-row items-center justify-between">
            <View className="size-11" />
            <PaginationDots count={steps.length} selectedIndex={index} />
            <Button variant="ghost" size="icon" className="size-11" aria-label="Close" onPress={close}>
              <Icon as={X} size={16} />
            </Button>
          </View>
          <Text variant="h5" className="text-center">
            {step.title}
          </Text>
          <VexoImage source={{ uri: picture }} contentFit="contain" style={{ width: '100%', height: 284 }} />
          <Text className="text-center">{step.description}</Text>
          <Button shape="pill" onPress={() => (index < steps.length - 1 ? setIndex(index + 1) : close())}>
            {step.primaryButtonLabel}
          </Button>
          {step.secondaryButtonLabel && (
            <Button variant="link" onPress={() => learnMoreUrl && Linking.openURL(learnMoreUrl)}>
              {step.secondaryButtonLabel}
            </Button>
          )}
        </BottomSheetView>
      </BottomSheetContent>
    </BottomSheet>
  );
}
