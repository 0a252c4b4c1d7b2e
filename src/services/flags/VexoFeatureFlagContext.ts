import { createContext, useContext, useReducer } from 'react';

/** The organization and event of the screen in focus, so that a gate can be switched for them alone. */
export type FeatureFlagScope = { groupId?: string; eventId?: string };

type FeatureFlagState = FeatureFlagScope & { setFeatureFlagState: (scope: FeatureFlagScope) => void };

export const VexoFeatureFlagContext = createContext<(FeatureFlagState & { accountId?: string }) | null>(null);

export function useVexoFeatureFlagContext() {
  const context = useContext(VexoFeatureFlagContext);
  if (!context) throw new Error('VexoFeatureFlagContext must be provided');
  return context;
}

/** Keeps the object of a scope that is set again, so that no screen is drawn anew. */
const changeScope = (current: FeatureFlagScope, { groupId, eventId }: FeatureFlagScope) =>
  current.groupId === groupId && current.eventId === eventId ? current : { groupId, eventId };

export function useVexoFeatureFlagContextState(): FeatureFlagState {
  const [scope, setFeatureFlagState] = useReducer(changeScope, {});
  return { ...scope, setFeatureFlagState };
}
