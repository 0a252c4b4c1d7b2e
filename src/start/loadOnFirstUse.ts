import { type ComponentType, createElement } from 'react';
import { codeOnDemand } from '@/ui/foundation/layout/codeOnDemand';

/** A screen that is drawn the moment its code is there. A load that fails leads to the error screen. */
export function loadOnFirstUse(load: () => Promise<{ default: ComponentType }>, isFirst = false): ComponentType {
  const useScreen = codeOnDemand(load);
  if (isFirst) useScreen.preload();

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, never while drawing
  return function LoadedOnFirstUse(props) {
    const { code, error } = useScreen();
    if (error) throw error;
    return code ? createElement(code.default, props) : null;
  };
}
