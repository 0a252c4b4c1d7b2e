import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  type PushNotificationTrigger,
} from 'expo-notifications';

export type Push = {
  /** Changes when a push replaces an earlier one. */
  identifier: string;
  content: { title?: string | null; body?: string | null; data?: Record<string, unknown> };
  /** Everything that the sender put into a remote push, also outside its data. */
  payload?: Record<string, unknown>;
};

function asPush({ request: { identifier, content, trigger }, date }: Notification): Push {
  const remote = trigger as Partial<PushNotificationTrigger> | null;
  return { identifier: `${identifier} ${date}`, content, payload: remote?.payload ?? remote?.remoteMessage?.data };
}

/** Calls back for each push that arrives while the app is open, until the returned function is called. */
export function onPushReceived(listener: (push: Push) => void) {
  const subscription = addNotificationReceivedListener((notification) => listener(asPush(notification)));
  return () => subscription.remove();
}

/** Calls back for each push that is opened, first for the one that started the app. That one may come twice. */
export function onPushOpened(listener: (push: Push) => void, onColdStartFailure: (error: unknown) => void) {
  function respond(response: NotificationResponse | null) {
    if (response?.actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) return;
    clearLastNotificationResponse(); // or a reload of the app would open it again
    listener(asPush(response.notification));
  }
  const subscription = addNotificationResponseReceivedListener(respond);
  try {
    respond(getLastNotificationResponse());
  } catch (error) {
    onColdStartFailure(error);
  }
  return () => subscription.remove();
}
