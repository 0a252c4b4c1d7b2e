/*
 * Links an account to Spotify, syncs it and cuts the link again, all for the session's account. An
 * entry in the world's spotifyLinks under the account id is what counts as connected.
 */
import { z } from 'zod';
import { accountProcedure, router } from '../trpc';
import { exchangeSpotifyCode, syncSpotifyAccount } from '../world/home/spotify';

export const spotifyOAuthRouter = router({
  checkSpotifyAuthStatus: accountProcedure.query(({ ctx }) => ({
    isConnected: ctx.world.spotifyLinks.has(ctx.account._id),
  })),

  exchangeSpotifyCode: accountProcedure
    .input(z.strictObject({ code: z.string(), redirectUri: z.string(), codeVerifier: z.string() }))
    .mutation(({ ctx, input }) => {
      // In OAuth with PKCE a code is good only with the redirect address and verifier that belong
      // to it, so the three travel together.
      exchangeSpotifyCode(ctx.world, ctx.account._id, input);
      return { success: true };
    }),

  syncSpotifyAccount: accountProcedure.mutation(({ ctx }) => {
    syncSpotifyAccount(ctx.world, ctx.account._id);
    return { success: true };
  }),

  disconnectSpotify: accountProcedure.mutation(({ ctx }) => {
    // Removes the very entry that checkSpotifyAuthStatus looks for, so the next check answers
    // false.
    ctx.world.spotifyLinks.delete(ctx.account._id);
    return { success: true };
  }),
});
