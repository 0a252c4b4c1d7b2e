/*
 * Serves the feed of an event: its posts, replies, reactions and reports. Apart from getToken, the
 * calls start from reader or writer, which take the event id, let enterFeed admit the account and
 * put the resulting visit into the context. The procedures then work on that visit, often after
 * finding the post or reply in visit.feed by its id. Adding something goes through writer, while
 * reading, taking back and reporting go through reader.
 */
import { z } from 'zod';
import { MAX_COMMENT_LENGTH } from '@/domain';
import { accountProcedure, objectId, router, sessionProcedure } from '../trpc';
import { enterFeed, messageById, postById, repliesOf, replyById } from '../world/feed/feed';
import { activityPage, emojiReactors, latestOrganizerPost, reactionLists, replyEntries } from '../world/feed/reading';
import {
  addComment,
  addReaction,
  addReply,
  deletePost,
  deleteReply,
  removeReaction,
  report,
} from '../world/feed/writing';

// The app asks only for people with a session, and they must hear when it has ended. Door staff are refused as no guests.
const feedProcedure = (wish: 'read' | 'write') =>
  sessionProcedure
    .input(z.object({ eventId: objectId }))
    .use(({ ctx, input, next }) => next({ ctx: { visit: enterFeed(ctx.world, input.eventId, ctx.account, wish) } }));

/**
 * The wish given here is what enterFeed judges by. A new procedure that puts content into the feed
 * belongs on writer, or it would run on a feed that can only be read.
 */
const reader = feedProcedure('read');
const writer = feedProcedure('write');

/**
 * These are z.object and not z.strictObject on purpose: tRPC runs each input schema of a chain on
 * the whole input and merges the results. A strict one would refuse the eventId that feedProcedure
 * asks for.
 */
const ofPost = z.object({ activityId: objectId });
/** Replies travel as reactions: this is the id of either. */
const ofReaction = z.object({ reactionId: objectId });
/**
 * Here activityId may name a post or a reply, and isReply tells messageById which of the two to
 * look for.
 */
const ofMessage = ofPost.extend({ isReply: z.boolean() });

/**
 * The length is that of the text as sent, spaces included, in UTF-16 units, so many an emoji
 * counts as two. Text made of spaces or line breaks alone is refused, but spaces around real words
 * are passed on untouched.
 */
const text = z
  .string()
  .refine((words) => words.length <= MAX_COMMENT_LENGTH, `Keep it to ${MAX_COMMENT_LENGTH} characters.`)
  .refine((words) => words.trim() !== '', 'Write something first.');

/** Only the character counts: its name and its slug are looked up. */
const emoji = z.object({ emoji: z.string(), name: z.string(), slug: z.string() });

const success = { success: true };

/**
 * Several reads are mutations, getEventFeed among them. The kind is part of the contract with the
 * app, since tRPC refuses to run a mutation that is called as a query, so changing one means
 * changing its callers too.
 */
export const streamRouter = router({
  getToken: accountProcedure.input(z.strictObject({})).mutation(() => success),

  getEventFeed: reader
    .input(
      z.object({
        limit: z.int().min(1),
        next: z.string().regex(/^\d+$/, 'Not a valid cursor').optional(),
        withReactions: z.boolean(),
      }),
    )
    .mutation(({ ctx, input }) => activityPage(ctx.visit, input)),

  getActivityReactions: reader
    .input(ofPost)
    .mutation(({ ctx: { visit }, input }) => reactionLists(visit, postById(visit.feed, input.activityId))),

  getChildReactions: reader
    .input(ofReaction)
    .mutation(({ ctx: { visit }, input }) => reactionLists(visit, replyById(visit.feed, input.reactionId))),

  getActivityReplies: reader.input(ofPost).mutation(({ ctx: { visit }, input }) => ({
    latest_reactions: { comment: replyEntries(visit, postById(visit.feed, input.activityId)) },
  })),

  getEmojiReactors: reader.input(ofMessage).query(({ ctx: { visit }, input }) => ({
    reactions: emojiReactors(visit, messageById(visit.feed, input.activityId, input.isReply)),
  })),

  getMostRecentOrganizerActivity: reader.query(({ ctx }) => ({
    mostRecentOrganizerFeedItem: latestOrganizerPost(ctx.visit),
  })),

  addEventComment: writer
    .input(z.object({ text }))
    .mutation(({ ctx, input }) => ({ id: addComment(ctx.visit, input.text)._id })),

  addCommentReply: writer
    .input(ofPost.extend({ text }))
    .mutation(({ ctx, input }) => ({ id: addReply(ctx.visit, input.activityId, input.text)._id })),

  addReaction: writer.input(ofPost.extend({ emoji })).mutation(({ ctx: { visit }, input }) => ({
    id: addReaction(visit, postById(visit.feed, input.activityId), input.emoji.emoji)._id,
    activity_id: input.activityId,
  })),

  addChildReaction: writer.input(ofReaction.extend({ emoji })).mutation(({ ctx: { visit }, input }) => ({
    id: addReaction(visit, replyById(visit.feed, input.reactionId), input.emoji.emoji)._id,
  })),

  // A feed that can only be read still lets everybody take back what is theirs, and report the rest.
  removeReaction: reader.input(ofReaction).mutation(({ ctx: { visit }, input }) => {
    // Searches the posts. A reaction placed on a reply has to come through removeChildReaction.
    removeReaction(visit, visit.feed.posts, input.reactionId);
    return success;
  }),

  removeChildReaction: reader.input(ofReaction).mutation(({ ctx: { visit }, input }) => {
    // The app sends no parent post, so the replies of the whole feed are searched for the
    // reaction.
    removeReaction(visit, repliesOf(visit.feed), input.reactionId);
    return success;
  }),

  deleteActivity: reader.input(ofPost).mutation(({ ctx, input }) => {
    deletePost(ctx.visit, input.activityId);
    return success;
  }),

  deleteCommentReply: reader.input(ofReaction).mutation(({ ctx, input }) => {
    deleteReply(ctx.visit, input.reactionId);
    return success;
  }),

  // What the reporter says of author and text is not read.
  reportActivity: reader
    .input(ofMessage.extend({ creatorId: z.string(), contentText: z.string() }))
    .mutation(({ ctx: { visit }, input }) => {
      // The message is taken from the feed of this visit, so the report rests on what is on record
      // there.
      report(visit, messageById(visit.feed, input.activityId, input.isReply));
      return success;
    }),
});
