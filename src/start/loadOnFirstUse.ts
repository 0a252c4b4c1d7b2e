import { type ComponentType, createElement } from 'react';
import { ScreenOutOfReach } from '@/shell/page/ScreenOutOfReach';
import { codeOnDemand } from '@/ui/foundation/loading/codeOnDemand';

const isLostOnTheWay = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/** A screen that is drawn the moment its code is there. Code that is broken leads to the error screen. */
export function loadOnFirstUse(load: () => Promise<{ default: ComponentType }>) {
  const useScreen = codeOnDemand(load);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, never while drawing
  function LoadedOnFirstUse(props: object) {
    const { code, error, retry } = useScreen();
    if (isLostOnTheWay(error)) return createElement(ScreenOutOfReach, { error, onRetry: retry });
    if (error) throw error;
    return code ? createElement(code.default, props) : null;
  }
  return Object.assign(LoadedOnFirstUse, { preload: useScreen.preload });
}
