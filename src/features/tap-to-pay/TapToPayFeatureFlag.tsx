import type { PropsWithChildren } from 'react';
import { isAllowedTapToPayCountry } from '@/domain/groups/organizations';
import { FeatureFlagGate } from '@/ui/controls/feature-flags/FeatureFlagGate';

type Props = PropsWithChildren<{ group: { country?: string } | 'loading' }>;

/** In-Person Payments exist in a few countries only. */
export const TapToPayFeatureFlag = ({ group, children }: Props) => (
  <FeatureFlagGate showChildrenIf={group !== 'loading' && isAllowedTapToPayCountry(group.country)} showBorder={false}>
    {children}
  </FeatureFlagGate>
);
