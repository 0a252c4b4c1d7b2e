import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
  type NotificationRequest,
  type NotificationResponse,
  type PushNotificationTrigger,
} from 'expo-notifications';

export type Push = {
  identifier: string;
  content: { title?: string | null; body?: string | null; data?: Record<string, unknown> };
  /** Everything that the sender put into a remote push, also outside its data. */
  payload?: Record<string, unknown>;
};

function asPush({ identifier, content, trigger }: NotificationRequest): Push {
  const remote = trigger as Partial<PushNotificationTrigger> | null;
  return { identifier, content, payload: remote?.payload ?? remote?.remoteMessage?.data };
}

/** Calls back for each push that arrives while the app is open, until the returned function is called. */
export function onPushReceived(listener: (push: Push) => void) {
  const subscription = addNotificationReceivedListener(({ request }) => listener(asPush(request)));
  return () => subscription.remove();
}

/** Calls back for each push that is opened, first for the one that started the app. That one may come twice. */
export function onPushOpened(listener: (push: Push) => void, onColdStartFailure: (error: unknown) => void) {
  function respond(response: NotificationResponse | null) {
    if (response?.actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) return;
    clearLastNotificationResponse(); // or a reload of the app would open it again
    listener(asPush(response.notification.request));
  }
  const subscription = addNotificationResponseReceivedListener(respond);
  try {
    respond(getLastNotificationResponse());
  } catch (error) {
    onColdStartFailure(error);
  }
  return () => subscription.remove();
}
