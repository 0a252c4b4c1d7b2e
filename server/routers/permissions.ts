import { z } from 'zod';
import { objectId, router, sessionProcedure } from '../trpc';
import { permissionsOf, roleIn } from '../world/groups/rights';

const roleRequest = z.strictObject({ scope: z.enum(['group', 'event']), roles: z.array(z.string()) });

export const permissionsRouter = router({
  hasPermissionsEnabled: sessionProcedure
    .input(z.strictObject({ permissions: z.union([z.literal('*'), z.array(z.string())]) }))
    .query(({ ctx }) => permissionsOf(ctx.world, ctx.viewer)),
  hasRole: sessionProcedure
    .input(z.strictObject({ roleRequests: z.record(objectId, roleRequest) }))
    .query(({ ctx: { world, account }, input }) => {
      const results = Object.entries(input.roleRequests).map(([id, { scope, roles }]) => {
        const event = world.events.get(id);
        const target = scope === 'group' ? { groupId: id } : event && { event };
        const role = account && target && roleIn(world, account._id, target);
        return [id, !!role && roles.includes(role)] as const;
      });
      return { roleResults: Object.fromEntries(results) };
    }),
});
