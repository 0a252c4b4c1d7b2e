import type { RouterOutputs } from '@/services/api/trpc';

export type EventPageData = RouterOutputs['events']['getEventByUrl'];

/** An event that its password has opened, or that has none. */
export type OpenEvent = Extract<EventPageData, { passwordUnlocked: true }>;
export type LockedEvent = Extract<EventPageData, { passwordUnlocked: false }>;
