import type { Id } from '../ids';

export type ViewingTime = { accountId: Id; eventId: Id; eventType: string; timeSpentMS: number };

export const discoverTables = () => ({
  viewingTimes: [] as ViewingTime[],
});
