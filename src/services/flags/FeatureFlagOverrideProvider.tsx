/*
 * Sets the shared scope from an effect once the ids are known, and lets the effect's cleanup put
 * back the scope that was found at the first render.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { type FeatureFlagScope, useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

export function useFeatureFlagOverride() {
  const { groupId, eventId, setFeatureFlagState } = useVexoFeatureFlagContext();
  return { groupId, eventId, setFeatureFlagState };
}

/** Evaluates gates for another organization or event while it is mounted. */
export function FeatureFlagOverrideProvider({ children, groupId, eventId }: PropsWithChildren<FeatureFlagScope>) {
  const { setFeatureFlagState, ...scope } = useFeatureFlagOverride();
  // State holds on to the first render's scope; by the next render the context may already contain
  // the override itself.
  const [scopeBefore] = useState(scope);

  useEffect(() => {
    setFeatureFlagState({ groupId, eventId });
    return () => setFeatureFlagState(scopeBefore);
  }, [groupId, eventId, scopeBefore, setFeatureFlagState]);

  return children;
}
