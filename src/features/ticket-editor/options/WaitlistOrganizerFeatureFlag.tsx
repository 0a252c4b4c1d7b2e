import type { PropsWithChildren } from 'react';
import { FeatureFlag } from '@/domain';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { FeatureFlagGate } from '@/ui/controls/feature-flags/FeatureFlagGate';

export function WaitlistOrganizerFeatureFlag({ children }: PropsWithChildren) {
  const { value } = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_ORGANIZER_FACING });
  return (
    <FeatureFlagGate showChildrenIf={value} showBorder={false}>
      {children}
    </FeatureFlagGate>
  );
}
