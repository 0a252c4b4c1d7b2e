/*
 * Looks up what the form of an event needs, from time zone and songs to pictures, and notes that a
 * push message was opened. The calls go through publicProcedure and use no account. Schemas bound
 * coordinates and the length of search texts before anything reaches the world.
 */
import timezoneAt from '@photostructure/tz-lookup';
import { z } from 'zod';
import { publicProcedure, router } from '../trpc';
import { searchFilms, searchSongs } from '../world/media/search';
import { trackPushOpen } from '../world/notifications/pushes';
import { colorsOfPicture, mapPicture, searchPictures } from '../world/pictures/pictures';

/**
 * Shared by songs and videos. Nothing is trimmed, so a single space meets the minimum. Pictures
 * have a schema of their own, because there the query may be missing.
 */
const searchInput = z.strictObject({ search: z.string().min(1).max(200) });

/**
 * Longitude is called lon for the time zone but lng for the map, and the strict schemas refuse the
 * wrong one.
 */
export const utilsRouter = router({
  // What the form of an event looks up. Visitors may fill it too.
  getTimezoneMutation: publicProcedure
    .input(z.strictObject({ lat: z.number().min(-90).max(90), lon: z.number().min(-180).max(180) }))
    .mutation(({ input }) => ({ timezone: timezoneAt(input.lat, input.lon) })),
  getSpotifySongs: publicProcedure
    .input(searchInput)
    .query(({ ctx, input }) => ({ songs: searchSongs(ctx.world, input.search) })),
  getYoutubeVideos: publicProcedure
    .input(searchInput)
    .query(({ ctx, input }) => ({ videos: searchFilms(ctx.world, input.search) })),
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

  trackMobilePushOpen: publicProcedure.input(z.strictObject({ messageId: z.string() })).mutation(({ ctx, input }) => {
    // The caller gets null whatever trackPushOpen returns.
    trackPushOpen(ctx.world, input.messageId);
    return null;
  }),
});
