import type { Id } from '../ids';
import type { Instant } from '../instants';

type ViewingTime = { accountId: Id; eventId: Id; eventType: string; timeSpentMS: number };

export const REPORT_REASONS = ['spam', 'illegal', 'inappropriate', 'intellectual_property', 'other'] as const;
export type EventReport = {
  eventId: Id;
  /** Visitors and door staff report without one. */
  accountId?: Id;
  reason: (typeof REPORT_REASONS)[number];
  explanation?: string;
  reportedAt: Instant;
};

export const discoverTables = () => ({
  /** The events and series that the editors put at the head of the feeds, in that order. */
  spotlights: [] as Id[],
  eventReports: [] as EventReport[],
  viewingTimes: [] as ViewingTime[],
});
