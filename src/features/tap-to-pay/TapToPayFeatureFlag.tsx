import type { PropsWithChildren } from 'react';
import { isAllowedTapToPayCountry } from '@/domain/groups/organizations';
import { FeatureFlagGate } from '@/ui/controls/FeatureFlagGate';

type Props = PropsWithChildren<{ group: { country?: string } | 'loading' | 'unknown' }>;

/** In-Person Payments exist in a few countries only. What leads to them stays where the country could not be had. */
export function TapToPayFeatureFlag({ group, children }: Props) {
  const isOffered = typeof group === 'string' ? group === 'unknown' : isAllowedTapToPayCountry(group.country);
  return (
    <FeatureFlagGate showChildrenIf={isOffered} showBorder={false}>
      {children}
    </FeatureFlagGate>
  );
}
