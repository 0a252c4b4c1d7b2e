import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { FeatureWalkthroughModal } from './FeatureWalkthroughModal';
import { useDeviceSavedDismissal } from './useDeviceSavedDismissal';

interface Props {
  /** Of the settings that hold the pages and say whether they show at all. */
  dynamicConfigKey: string;
  dismissalKey: string;
  isEligibleToShow: () => boolean;
  lightMode?: boolean;
}

export interface FeatureWalkthroughStep {
  title: string;
  description: string;
  imageUrl: string;
  lightModeImageUrl?: string;
  learnMoreUrl?: string;
  primaryButtonLabel: string;
  secondaryButtonLabel?: string;
}

/** Introduces a feature, once on each device. */
export function FeatureWalkthrough({ dynamicConfigKey, dismissalKey, isEligibleToShow, lightMode = false }: Props) {
  const config = useDynamicConfig({ dynamicConfigKey });
  const { hasSeen, setHasSeen } = useDeviceSavedDismissal(dismissalKey);
  const steps = config?.get<FeatureWalkthroughStep[]>('steps', []) ?? [];

  const shows = hasSeen === false && steps.length > 0 && config?.get('show', false) && isEligibleToShow();
  if (!shows) return null;
  return <FeatureWalkthroughModal steps={steps} lightMode={lightMode} onClose={setHasSeen} />;
}
