import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { useToast } from '../overlays/Toast';
import { codeOnDemand } from './codeOnDemand';

/** A sheet whose code comes when it is first drawn. If it can't be had, a toast says so and the sheet closes. */
export function loadedWhenOpened<Props extends { onClose: () => void }>(load: () => Promise<ComponentType<Props>>) {
  const useSheet = codeOnDemand(load);

  // biome-ignore lint/correctness/noComponentHookFactories: called once, at the top of a module, as `lazy` is
  return function LoadedWhenOpened(props: Props) {
    const { code: Sheet, error } = useSheet();
    const { showFailure } = useToast();
    const giveUp = useEffectEvent((failure: unknown) => {
      showFailure(failure);
      props.onClose();
    });
    useEffect(() => {
      if (error) giveUp(error);
    }, [error]);

    return Sheet ? <Sheet {...props} /> : null;
  };
}
