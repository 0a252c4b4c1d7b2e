import { type ComponentType, createElement, useEffect, useState } from 'react';

/** Like React's `lazy`, but drawn the moment its code is there, and asked for anew after a load that failed. */
export function loadOnFirstUse(load: () => Promise<{ default: ComponentType }>): ComponentType {
  let loaded: ComponentType | undefined;
  const remember = (module: { default: ComponentType }) => {
    loaded = module.default;
    return { Screen: loaded };
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, never while drawing
  return function LoadedOnFirstUse(props) {
    const [outcome, setOutcome] = useState<{ Screen?: ComponentType; error?: unknown }>({ Screen: loaded });

    useEffect(() => {
      if (outcome.Screen) return;
      load()
        .then(remember)
        .then(setOutcome, (error) => setOutcome({ error }));
    }, [outcome.Screen]);

    if (outcome.error) throw outcome.error;
    return outcome.Screen ? createElement(outcome.Screen, props) : null;
  };
}
