import type { AlertButton, AlertOptions } from 'react-native';

export type AlertRequest = {
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
  options?: AlertOptions;
};

/** Alerts that the app draws itself, where the system has none. They are shown one after the other. */
let waiting: readonly AlertRequest[] = [];
let answers = 0;
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of listeners) listener();
};

export const alertQueue = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: (): AlertRequest | undefined => waiting[0],
  /** How many alerts have been answered, the system's own too. */
  answers: () => answers,
  noteAnswer() {
    answers += 1;
    tell();
  },
  add(request: AlertRequest) {
    waiting = [...waiting, request];
    tell();
  },
  /** Closes the current alert with the pressed button, or with none when it was dismissed. */
  answer(button?: AlertButton) {
    const [answered, ...rest] = waiting;
    waiting = rest;
    alertQueue.noteAnswer();
    if (button) button.onPress?.();
    else answered?.options?.onDismiss?.();
  },
};
