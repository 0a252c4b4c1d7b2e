import type { PropsWithChildren } from 'react';
import { FeatureFlag } from '@/domain';
import { useFeatureGate } from '@/services/flags/useFeatureGate';

export const WaitlistUserFeatureFlag = ({ children }: PropsWithChildren) =>
  useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_USER_FACING }).value && children;
