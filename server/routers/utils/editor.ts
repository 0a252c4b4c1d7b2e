/*
 * Looks up time zones, songs and videos for the form of an event, without using an account. The
 * procedures are a plain object so that utilsRouter can spread them among its own keys.
 */
import timezoneAt from '@photostructure/tz-lookup';
import { z } from 'zod';
import { publicProcedure } from '../../trpc';
import { searchFilms, searchSongs } from '../../world/media/search';

/**
 * Both searches share this, so its limits change for both together.
 */
const searchInput = z.strictObject({ search: z.string().min(1).max(200) });

/** What the form of an event looks up. Visitors may fill it too. */
export const editorProcedures = {
  getTimezoneMutation: publicProcedure
    .input(z.strictObject({ lat: z.number().min(-90).max(90), lon: z.number().min(-180).max(180) }))
    .mutation(({ input }) => ({ timezone: timezoneAt(input.lat, input.lon) })),
  getSpotifySongs: publicProcedure
    .input(searchInput)
    .query(({ ctx, input }) => ({ songs: searchSongs(ctx.world, input.search) })),
  getYoutubeVideos: publicProcedure
    .input(searchInput)
    .query(({ ctx, input }) => ({ videos: searchFilms(ctx.world, input.search) })),
};
