import { z } from 'zod';
import { accountProcedure, router, sessionProcedure } from '../trpc';
import { AUTH_INTENTIONS, sendTwoFactorCode } from '../world/accounts/twoFactor';
import { freePushTokens } from '../world/notifications/pushes';

export const authRouter = router({
  logout: sessionProcedure.mutation(({ ctx }) => {
    ctx.sessions.revoke(ctx.viewer.claims);
    freePushTokens(ctx.world, ctx.viewer.claims.session);
    return { success: true };
  }),

  // `phone` is never read: else whoever holds a session could have the code sent to a phone of their own.
  sendTwoFactorAuthCode: accountProcedure
    .input(z.strictObject({ authIntention: z.enum(AUTH_INTENTIONS), phone: z.string().optional() }))
    .mutation(({ ctx, input }) => {
      sendTwoFactorCode(ctx.world, ctx.account, input.authIntention);
      return { success: true };
    }),
});
