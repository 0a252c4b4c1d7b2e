/*
 * Puts its children behind the organizer waitlist flag and leaves it to `BehindGate` whether they
 * are shown.
 */
import type { PropsWithChildren } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { BehindGate } from '@/ui/controls/feature-flags/FeatureFlagGate';

export function WaitlistOrganizerFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.WAITLIST_ORGANIZER_FACING}>{children}</BehindGate>;
}
