import { FeatureFlag } from '@/domain/featureFlags';
import { useGates } from '@/services/flags/StatsigFeatureFlagProvider';

/** The old look is drawn only where it is asked for: a phone that can't ask shows the code that scanners read best. */
export function useHasNewOrderLook() {
  const gates = useGates();
  return !gates || gates.checkGate(FeatureFlag.NEW_ORDER_LIST_STYLING);
}
