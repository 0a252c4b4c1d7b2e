import type { Id } from '../ids';

export type PushTokens = { holderId: Id; expoToken: string; deviceToken: string };

export const notificationTables = () => ({
  pushTokens: [] as PushTokens[],
});
