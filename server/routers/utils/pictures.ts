/*
 * Serves map pictures, picture colours and picture search through publicProcedure, as a plain
 * object that utilsRouter spreads.
 */
import { z } from 'zod';
import { publicProcedure } from '../../trpc';
import { colorsOfPicture, mapPicture, searchPictures } from '../../world/pictures/pictures';

/**
 * The map picture is worked out from the input alone, while the other two also need the world. A
 * search may come without a query, which then reaches searchPictures as undefined.
 */
export const pictureProcedures = {
  getMapboxStaticImage: publicProcedure
    .input(
      z.strictObject({
        lat: z.number().min(-90).max(90),
        lng: z.number().min(-180).max(180),
        isLightMode: z.boolean(),
      }),
    )
    .query(({ input }) => ({ url: mapPicture(input) })),
  getImageColors: publicProcedure
    .input(z.strictObject({ imageUrl: z.string().max(2000) }))
    .query(({ ctx, input }) => colorsOfPicture(ctx.world, input.imageUrl)),
  searchImages: publicProcedure
    .input(z.strictObject({ selectedApi: z.literal('unsplash'), query: z.string().max(200).optional() }))
    .query(({ ctx, input }) => ({ images: searchPictures(ctx.world, input.query) })),
};
