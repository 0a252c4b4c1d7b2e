import { router, sessionProcedure } from '../trpc';

export const authRouter = router({
  logout: sessionProcedure.mutation(({ ctx }) => {
    ctx.sessions.revoke(ctx.viewer.claims);
    return { success: true };
  }),
});
