/*
 * Handles the video of an event: opening an upload, signing addresses for video and thumbnail, and
 * removing it. The routes come in pairs, one for a saved event behind a session and one for a
 * pending event through publicProcedure. Both find their record with the viewer in hand before a
 * video function runs, so that lookup is where access is decided.
 */
import { z } from 'zod';
import { VideoProviders, VideoTypes } from '@/domain';
import { objectId, publicProcedure, router, sessionProcedure } from '../trpc';
import { editableEvent } from '../world/editor/editorRecord';
import { ownPendingEvent, unconfirmedPendingEvent } from '../world/editor/pendingEvents';
import { openVideoUpload, setVideo, signedThumbnailUrl, signedVideoUrl } from '../world/editor/videos';

/**
 * Bare fields rather than a schema, so that they can extend ofEvent and also be spread into the
 * pending event's input.
 */
const kind = { provider: z.enum(VideoProviders), videoType: z.enum(VideoTypes) };
const ofEvent = z.strictObject({ eventId: objectId });

/**
 * Builds the pair of routes for one signing function. Video and thumbnail share it because both
 * functions have the same signature. A saved event is passed whole, while a pending one is passed
 * as its details.
 */
const signedAddress = (read: typeof signedVideoUrl) =>
  router({
    event: sessionProcedure
      .input(ofEvent)
      .query(({ ctx: { world, viewer }, input }) => read(world, editableEvent(world, viewer, input.eventId))),
    pendingEvent: publicProcedure
      .input(z.strictObject({ pendingEventId: objectId }))
      .query(({ ctx: { world, viewer }, input }) =>
        read(world, ownPendingEvent(world, viewer, input.pendingEventId).details),
      ),
  });

/**
 * Pending events are found by unconfirmedPendingEvent for upload and removal, but by
 * ownPendingEvent for reading.
 */
export const videoStreamingRouter = router({
  getTusUploadUrl: router({
    event: sessionProcedure
      .input(ofEvent.extend(kind))
      .mutation(({ ctx: { world, viewer }, input }) =>
        openVideoUpload(world, editableEvent(world, viewer, input.eventId)._id),
      ),
    pendingEvent: publicProcedure
      .input(z.strictObject({ _id: objectId, groupId: objectId.optional(), ...kind }))
      .mutation(({ ctx: { world, viewer }, input }) =>
        openVideoUpload(world, unconfirmedPendingEvent(world, viewer, input._id)._id),
      ),
  }),
  getSignedVideoUrl: signedAddress(signedVideoUrl),
  getSignedThumbnailUrl: signedAddress(signedThumbnailUrl),
  removeVideo: router({
    event: sessionProcedure.input(ofEvent).mutation(({ ctx: { world, viewer }, input }) => {
      // Removal is setVideo called without a video.
      setVideo(world, editableEvent(world, viewer, input.eventId));
      return { success: true };
    }),
    pendingEvent: publicProcedure
      .input(z.strictObject({ _id: objectId }))
      .mutation(({ ctx: { world, viewer }, input }) => {
        setVideo(world, unconfirmedPendingEvent(world, viewer, input._id).details);
        return { success: true };
      }),
  }),
});
