import { useEffect, useState } from 'react';

/**
 * Lazy loading: makes a hook that loads a piece of code when it is first needed, and has it at once from then on.
 * React's `lazy` goes through Suspense, which holds the result back for 300 ms, and never tries again after a failure.
 */
export function codeOnDemand<Code>(load: () => Promise<Code>) {
  let known: Code | undefined;
  const fetchCode = async () => {
    known = await load();
    return { code: known };
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once, at the top of a module, as `lazy` is
  function useCode() {
    const [{ code, error }, setOutcome] = useState<{ code?: Code; error?: unknown }>({ code: known });
    useEffect(() => {
      if (!code && !error) fetchCode().then(setOutcome, (error) => setOutcome({ error }));
    }, [code, error]);
    return { code, error, retry: () => setOutcome({}) };
  }

  // A failure is left to the hook, which tries again and has somebody to tell.
  return Object.assign(useCode, { preload: () => void fetchCode().catch(() => {}) });
}
