import type { PropsWithChildren } from 'react';
import { identityOf } from '../session/authStorage';
import { useSession } from '../session/SessionContext';
import { StatsigFeatureFlagProvider } from './StatsigFeatureFlagProvider';
import { useVexoFeatureFlagContextState, VexoFeatureFlagContext } from './VexoFeatureFlagContext';

/** Holds its children back until the switches are known, or known not to come in time. */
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
