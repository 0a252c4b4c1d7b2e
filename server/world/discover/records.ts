import type { Id } from '../ids';

type ViewingTime = { accountId: Id; eventId: Id; eventType: string; timeSpentMS: number };

export const REPORT_REASONS = ['spam', 'illegal', 'inappropriate', 'intellectual_property', 'other'] as const;
export type EventReport = {
  eventId: Id;
  accountId?: Id;
  reason: (typeof REPORT_REASONS)[number];
  explanation?: string;
};

export const discoverTables = () => ({
  /** The events and series that the editors put at the head of the feeds, in that order. */
  spotlights: [] as Id[],
  viewingTimes: [] as ViewingTime[],
});
