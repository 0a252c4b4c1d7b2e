import type { AlertButton, AlertOptions } from 'react-native';
import { createStore } from '@/domain/store';

export type AlertRequest = {
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
  options?: AlertOptions;
};

const waiting = createStore<readonly AlertRequest[]>([]);

/** How many alerts have been answered, the system's own too. */
export const alertAnswers = createStore(0);
export const noteAnswer = () => alertAnswers.set(alertAnswers.get() + 1);

/** Alerts that the app draws itself, where the system has none. They are shown one after the other. */
export const alertQueue = {
  subscribe: waiting.subscribe,
  current: (): AlertRequest | undefined => waiting.get()[0],
  add: (request: AlertRequest) => waiting.set([...waiting.get(), request]),
  /** Closes the current alert with the pressed button, or with none when it was dismissed. */
  answer(button?: AlertButton) {
    const [answered, ...rest] = waiting.get();
    waiting.set(rest);
    noteAnswer();
    if (button) button.onPress?.();
    else answered?.options?.onDismiss?.();
  },
};
