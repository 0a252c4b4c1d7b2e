import { z } from 'zod';
import { followingStatusSchema, neighborhoodSchema, selectedSecondaryFiltersSchema, sortOptionsSchema } from '@/domain';
import { accountProcedure, objectId, pagedInput, publicProcedure } from '../../trpc';
import { exploreFeed, recommendedFeed, reportEvent, savedEventIds, savedEvents } from '../../world/discover/explore';
import { REPORT_REASONS } from '../../world/discover/records';
import { featuredEvents } from '../../world/discover/search';
import { cursorInput } from '../../world/pages';

const bound = z.union([z.number().min(0), z.literal('infinity')]);

/** Longitude first. */
export const coordinatesInput = z.tuple([z.number().min(-180).max(180), z.number().min(-90).max(90)]);

/** The days and the prices that a feed keeps to. */
export const feedWindow = {
  start: z.iso.datetime({ offset: true }).optional(),
  end: z.iso.datetime({ offset: true }).optional(),
  timezone: z.string().max(100).optional(),
  minPrice: bound.optional(),
  maxPrice: bound.optional(),
};

const exploreInput = pagedInput({
  ...feedWindow,
  sort: sortOptionsSchema,
  where: z.string().max(300),
  coordinates: coordinatesInput.optional(),
  maxRadius: bound,
  neighborhoods: neighborhoodSchema,
  following: followingStatusSchema.optional(),
  limit: z.int().min(1).max(100).default(100),
  cursor: cursorInput,
  // The app also sends these, but they change nothing here.
  minRadius: bound.optional(),
  secondaryFilters: z.array(selectedSecondaryFiltersSchema).optional(),
  isEnabled: z.boolean().optional(),
});

export const exploreProcedures = {
  getExploreEvents: publicProcedure
    .input(exploreInput)
    .query(({ ctx, input }) => exploreFeed(ctx.world, input, ctx.account)),

  getRecommendedExploreEvents: publicProcedure
    .input(exploreInput)
    .query(({ ctx, input }) => recommendedFeed(ctx.world, input, ctx.account)),

  getLikedEvents: accountProcedure.query(({ ctx }) => ({
    events: savedEvents(ctx.world, { ...ctx.visitor, account: ctx.account }),
  })),

  getLikedEventIds: accountProcedure
    .input(z.strictObject({ cacheScope: z.string().optional() })) // only tells cached answers apart
    .query(({ ctx }) => ({ ids: savedEventIds(ctx.world, ctx.account._id) })),

  reportEvent: publicProcedure
    .input(
      z.strictObject({
        eventId: objectId,
        reason: z.enum(REPORT_REASONS),
        explanation: z.string().max(1000, 'That explanation is too long.').optional(),
      }),
    )
    .mutation(({ ctx, input }) => {
      reportEvent(ctx.world, { ...input, accountId: ctx.account?._id });
      return { success: true };
    }),

  fetchFeaturedEvents: publicProcedure.query(({ ctx }) => featuredEvents(ctx.world)),
};
