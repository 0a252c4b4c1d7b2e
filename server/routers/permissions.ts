import { z } from 'zod';
import { router, sessionProcedure } from '../trpc';
import { permissionsOf } from '../world/groups/rights';

export const permissionsRouter = router({
  hasPermissionsEnabled: sessionProcedure
    .input(z.strictObject({ permissions: z.union([z.literal('*'), z.array(z.string())]) }))
    .query(({ ctx }) => permissionsOf(ctx.world, ctx.viewer)),
});
