import { z } from 'zod';
import { pagedInput, publicProcedure } from '../../trpc';
import { homeCarousels } from '../../world/home/carousels';
import { categoryFeed } from '../../world/home/categories';
import { tasteFeed } from '../../world/home/tasteFeed';
import { cursorInput } from '../../world/pages';
import { coordinatesInput, feedWindow } from './explore';

const filters = { ...feedWindow, coordinates: coordinatesInput, limit: z.int().min(1).max(100) };
const isDateFilterSelected = z.boolean();

export const homeProcedures = {
  getHomeTabCarousels: publicProcedure
    .input(z.strictObject({ ...filters, isDateFilterSelected }))
    .query(({ ctx, input }) => ({ carousels: homeCarousels(ctx.world, input, ctx.account) })),

  getEventsForCategory: publicProcedure
    .input(pagedInput({ ...filters, category: z.string(), cursor: cursorInput }))
    .query(({ ctx, input }) => categoryFeed(ctx.world, input, ctx.account)),

  getSpotifyCarouselEvents: publicProcedure
    .input(pagedInput({ ...filters, isDateFilterSelected, cursor: cursorInput }))
    .query(({ ctx, input }) => tasteFeed(ctx.world, input, ctx.account)),
};
