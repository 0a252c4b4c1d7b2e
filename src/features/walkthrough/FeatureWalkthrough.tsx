import { useState } from 'react';
import { Linking, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { THEME } from '@/ui/foundation/tokens/theme';
import { FeatureWalkthroughModal, type FeatureWalkthroughModalStep } from './FeatureWalkthroughModal';
import { useDeviceSavedDismissal } from './useDeviceSavedDismissal';

interface Props {
  /** The key of the remote settings that hold the pages and say whether they show at all. */
  dynamicConfigKey: string;
  dismissalKey: string;
  isEligibleToShow: () => boolean;
  lightMode?: boolean;
}

interface FeatureWalkthroughStep {
  title: string;
  description: string;
  imageUrl: string;
  lightModeImageUrl?: string;
  learnMoreUrl?: string;
  primaryButtonLabel: string;
  secondaryButtonLabel?: string;
}

type FeatureWalkthroughConfig = { show: boolean; steps: FeatureWalkthroughStep[] };

/** Introduces a feature, once on each device. */
export function FeatureWalkthrough({ dynamicConfigKey, dismissalKey, isEligibleToShow, lightMode = false }: Props) {
  const config = useDynamicConfig({ dynamicConfigKey });
  const { hasSeen, setHasSeen } = useDeviceSavedDismissal(dismissalKey);
  const [isOpen, setOpen] = useState(true);
  const { show, steps }: FeatureWalkthroughConfig = {
    show: config?.get('show', false) ?? false,
    steps: config?.get<FeatureWalkthroughStep[]>('steps', []) ?? [],
  };

  const shows = show && hasSeen === false && steps.length > 0 && isEligibleToShow();
  if (!shows) return null;

  const { foreground, mutedForeground } = THEME[lightMode ? 'light' : 'dark'];
  return (
    <FeatureWalkthroughModal
      steps={steps.map((step) => toPage(step, lightMode))}
      isOpen={isOpen}
      onOpenChange={(staysOpen) => {
        setOpen(staysOpen);
        if (!staysOpen) setHasSeen();
      }}
      lightMode={lightMode}
      paginationDotColor={mutedForeground}
      paginationDotActiveColor={foreground}
    />
  );
}

function toPage(step: FeatureWalkthroughStep, lightMode: boolean): FeatureWalkthroughModalStep {
  const { imageUrl, lightModeImageUrl, learnMoreUrl } = step;
  return {
    ...step,
    image: <Picture uri={(lightMode && lightModeImageUrl) || imageUrl} />,
    onSecondaryPress: learnMoreUrl ? () => tryToOpen(Linking.openURL(learnMoreUrl)) : undefined,
  };
}

const PICTURE_HEIGHT = 284;
/** What a page needs beside its picture. On a low screen the picture gives way. */
const TEXTS_HEIGHT = 360;

function Picture({ uri }: { uri: string }) {
  const room = useWindowDimensions().height - useSafeAreaInsets().top - TEXTS_HEIGHT;
  return (
    <VexoImage
      source={{ uri }}
      contentFit="contain"
      style={{ width: '100%', height: Math.min(PICTURE_HEIGHT, room) }}
    />
  );
}
