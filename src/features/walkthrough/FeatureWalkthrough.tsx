import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { FeatureWalkthroughModal, type FeatureWalkthroughStep } from './FeatureWalkthroughModal';
import { useDeviceSavedDismissal } from './useDeviceSavedDismissal';

interface Props {
  /** Of the settings that hold the pages and say whether they show at all. */
  dynamicConfigKey: string;
  dismissalKey: string;
  isEligibleToShow: () => boolean;
  lightMode?: boolean;
}

type FeatureWalkthroughConfig = { show: boolean; steps: FeatureWalkthroughStep[] };

/** Introduces a feature, once on each device. */
export function FeatureWalkthrough({ dynamicConfigKey, dismissalKey, isEligibleToShow, lightMode = false }: Props) {
  const config = useDynamicConfig({ dynamicConfigKey });
  const { hasSeen, setHasSeen } = useDeviceSavedDismissal(dismissalKey);
  const { show, steps }: FeatureWalkthroughConfig = {
    show: config?.get('show', false) ?? false,
    steps: config?.get<FeatureWalkthroughStep[]>('steps', []) ?? [],
  };

  const shows = show && hasSeen === false && steps.length > 0 && isEligibleToShow();
  if (!shows) return null;
  return <FeatureWalkthroughModal steps={steps} lightMode={lightMode} onClose={setHasSeen} />;
}
