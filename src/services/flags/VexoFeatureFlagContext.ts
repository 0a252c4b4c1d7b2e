import { createContext, useContext, useState } from 'react';

/** The organization and event of the screen in focus, so that a gate can be switched for them alone. */
export type FeatureFlagScope = { groupId?: string; eventId?: string };

type FeatureFlagState = FeatureFlagScope & { setFeatureFlagState: (scope: FeatureFlagScope) => void };

export const VexoFeatureFlagContext = createContext<(FeatureFlagState & { accountId?: string }) | null>(null);

export function useVexoFeatureFlagContext() {
  const context = useContext(VexoFeatureFlagContext);
  if (!context) throw new Error('VexoFeatureFlagContext must be provided');
  return context;
}

export function useVexoFeatureFlagContextState(): FeatureFlagState {
  const [scope, setScope] = useState<FeatureFlagScope>({});

  function setFeatureFlagState({ groupId, eventId }: FeatureFlagScope) {
    setScope((current) =>
      current.groupId === groupId && current.eventId === eventId ? current : { groupId, eventId },
    );
  }

  return { ...scope, setFeatureFlagState };
}
