type PushTokens = { expoToken: string; deviceToken: string };

/** Browsers get no notifications. */
export const getPushTokens = async (): Promise<PushTokens | undefined> => undefined;
export const requestPushPermission = async () => {};
