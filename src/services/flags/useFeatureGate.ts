import type { FeatureFlag } from '@/domain/featureFlags';
import { useGates } from './StatsigFeatureFlagProvider';

/** Whether a feature is switched on, and whether that is known yet. While disabled, the gate service is not asked. */
export function useFeatureGate({ featureFlagKey, enabled = true }: { featureFlagKey: FeatureFlag; enabled?: boolean }) {
  const gates = useGates();
  return { value: enabled && !!gates?.checkGate(featureFlagKey), isKnown: !enabled || !!gates };
}
