import type { FeatureFlag } from '@/domain';

export function useFeatureGate(_: { featureFlagKey: FeatureFlag; enabled?: boolean }) {
  return { value: false };
}
