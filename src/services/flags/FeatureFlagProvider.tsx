import type { PropsWithChildren } from 'react';
import { useSession } from '../session/SessionContext';
import { StatsigFeatureFlagProvider } from './StatsigFeatureFlagProvider';
import { useVexoFeatureFlagContextState, VexoFeatureFlagContext } from './VexoFeatureFlagContext';

/** Holds its children back until the switches are known, or known not to come in time. */
export function FeatureFlagProvider({ children }: PropsWithChildren) {
  const { auth } = useSession();
  const state = useVexoFeatureFlagContextState();
  const accountId = auth?.type === 'pin' ? auth.pinId : auth?.userId;

  return (
    <VexoFeatureFlagContext value={{ accountId, ...state }}>
      <StatsigFeatureFlagProvider>{children}</StatsigFeatureFlagProvider>
    </VexoFeatureFlagContext>
  );
}
