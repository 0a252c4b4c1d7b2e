/*
 * Puts the signed-in account's id and the scope state into one context, outside the Statsig
 * provider because that one reads both to build the user whose gates are asked for. Signed out,
 * accountId is undefined while the scope still applies.
 */
import type { PropsWithChildren } from 'react';
import { identityOf } from '../session/authStorage';
import { useSession } from '../session/SessionContext';
import { StatsigFeatureFlagProvider } from './StatsigFeatureFlagProvider';
import { useVexoFeatureFlagContextState, VexoFeatureFlagContext } from './VexoFeatureFlagContext';

/** Draws its children once the switches are known, or have taken too long. */
export function FeatureFlagProvider({ children }: PropsWithChildren) {
  const { auth } = useSession();
  const state = useVexoFeatureFlagContextState();
  const accountId = auth ? identityOf(auth) : undefined;

  return (
    <VexoFeatureFlagContext value={{ accountId, ...state }}>
      <StatsigFeatureFlagProvider>{children}</StatsigFeatureFlagProvider>
    </VexoFeatureFlagContext>
  );
}
