import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import type { EventForm } from '../form/changedFields';

const QUIET_MS = 2000;

interface Options {
  onSave: () => void;
  isValid: boolean;
  /** While this is true, nothing that is typed is saved. */
  isPaused: boolean;
}

/** Saves a valid form once it has been left alone for a moment, and at once when the screen or the app goes. */
export function useAutosave({ subscribe, getValues }: EventForm, { onSave, isValid, isPaused }: Options) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Tells whether a save was waiting. */
  const cancelAutosave = () => {
    const wasWaiting = timer.current !== undefined;
    clearTimeout(timer.current);
    timer.current = undefined;
    return wasWaiting;
  };
  const saveIfWaiting = useEffectEvent(() => {
    if (cancelAutosave()) onSave();
  });
  const restart = useEffectEvent(() => {
    cancelAutosave();
    if (isValid && !isPaused) timer.current = setTimeout(() => saveIfWaiting(), QUIET_MS);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of validity counts as a change
  useEffect(() => {
    let text = JSON.stringify(getValues());
    restart();
    return subscribe({
      formState: { values: true },
      callback: ({ values }) => {
        const before = text;
        text = JSON.stringify(values);
        if (text !== before) restart();
      },
    });
  }, [subscribe, getValues, isValid]);

  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => state !== 'active' && saveIfWaiting());
    return () => {
      listener?.remove();
      saveIfWaiting();
    };
  }, []);

  return { cancelAutosave };
}
