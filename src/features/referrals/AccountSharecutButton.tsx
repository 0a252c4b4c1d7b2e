import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { ExperimentKey } from '@/domain/featureFlags';
import { useExperiment } from '@/services/flags/useExperiment';
import { useNavigateToSharecut } from '@/shell/navigation/go/people';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { SharecutIcon } from './SharecutIcon';
import { useOwnSharecutEligibility } from './sharecutEarnings';
import { useSharecut } from './useSharecut';

/** Leads from the own profile to the dashboard; right after a new link it does so by itself. */
export function AccountSharecutButton() {
  const { data: eligibility } = useOwnSharecutEligibility();
  const experiment = useExperiment({ experimentKey: ExperimentKey.OPEN_SHARECUT_V2 });
  const { shouldOpenSharecut, setShouldOpenSharecut } = useSharecut();
  const navigateToSharecut = useNavigateToSharecut();

  // A second own profile may lie in the account tab below, so only the one in front leads on.
  const isDue = useIsFocused() && shouldOpenSharecut;
  const openOnce = useEffectEvent(() => {
    setShouldOpenSharecut(false);
    navigateToSharecut();
  });
  useEffect(() => {
    if (isDue) openOnce();
  }, [isDue]);

  if (!eligibility?.connectId && !experiment.value) return null;
  return (
    <LegacyButton variant="dark" onPress={navigateToSharecut}>
      <SharecutIcon size={Sizing.M} primaryColor={Colors.white} secondaryColor={Colors.backgroundDark} />
      <Paragraph variants="semibold">Sharecut</Paragraph>
    </LegacyButton>
  );
}
