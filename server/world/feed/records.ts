import type { Id } from '../ids';
import type { Instant } from '../instants';

export type OrganizerPost = { _id: Id; eventId: Id; text: string; createdAt: Instant };

export const feedTables = () => ({
  organizerPosts: [] as OrganizerPost[],
});
