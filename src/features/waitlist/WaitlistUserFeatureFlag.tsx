import type { PropsWithChildren } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';

export const WaitlistUserFeatureFlag = ({ children }: PropsWithChildren) => (
  <BehindGate gate={FeatureFlag.WAITLIST_USER_FACING}>{children}</BehindGate>
);
