import type { AlertButton, AlertOptions } from 'react-native';

export type AlertRequest = {
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
  options?: AlertOptions;
};

/** Alerts that the app draws itself, where the system has none. They are shown one after the other. */
let waiting: readonly AlertRequest[] = [];
const listeners = new Set<() => void>();

function change(next: readonly AlertRequest[]) {
  waiting = next;
  for (const listener of listeners) listener();
}

export const alertQueue = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: (): AlertRequest | undefined => waiting[0],
  add: (request: AlertRequest) => change([...waiting, request]),
  /** Closes the current alert with the pressed button, or with none when it was dismissed. */
  answer(button?: AlertButton) {
    const [answered, ...rest] = waiting;
    change(rest);
    if (button) button.onPress?.();
    else answered?.options?.onDismiss?.();
  },
};
