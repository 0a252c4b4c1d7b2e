import type { EventRecurrence } from '@/domain';
import type { EventDetails } from '../events/newEvent';
import type { TicketType } from '../events/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type Confirmation = { _id: Id; groupId: Id; collectionName: 'events' | 'multisessionevents' };

/** An event that is still being made. */
export type PendingEvent = {
  _id: Id;
  /** Absent until somebody signed in has saved the event: before that its id is its key. */
  accountId?: Id;
  groupId?: Id;
  details: EventDetails;
  tickets: TicketType[];
  recurrence: EventRecurrence | null;
  /** The organization that was made along with this event. */
  createdGroupId?: Id;
  /** What the pending event has become. */
  confirmation?: Confirmation;
  /** Begun in an editor that this app can't follow. */
  hasOldLayout?: boolean;
};

/** The event, pending or not, whose flyer is a video. */
export type VideoPlace = Pick<EventDetails, 'flyer' | 'videoFlyer'>;

/** An address that takes one video. */
type VideoUpload = { ownerId: Id; expiresAt: Instant };

export type Video = { body: Uint8Array; type: string; readyAt: Instant; signingKey: string };

export const editorTables = () => ({
  pendingEvents: new Map<Id, PendingEvent>(),
  /** The organization that a request has made, for when its answer got lost and it is sent again. */
  groupsByRequest: new Map<string, Id>(),
  videoUploads: new Map<string, VideoUpload>(),
  /** By the last part of their address. */
  videos: new Map<string, Video>(),
});
