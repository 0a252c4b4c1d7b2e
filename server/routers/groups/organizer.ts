import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { groupById } from '../../world/groups/groups';
import { demandMember } from '../../world/groups/rights';
import { groupEvents } from '../../world/organizer/organizerEvents';

export const organizerProcedures = {
  getGroup: sessionProcedure.input(z.strictObject({ groupId: objectId })).query(({ ctx, input }) => {
    const group = groupById(ctx.world, input.groupId);
    demandMember(ctx.world, ctx.viewer, input);
    return { group };
  }),
  getGroupEvents: sessionProcedure
    .input(
      z.strictObject({
        groupId: objectId,
        status: z.enum(['active', 'past', 'all']),
        limit: z.int().positive().optional(),
      }),
    )
    .query(({ ctx, input }) => ({ events: groupEvents(ctx.world, ctx.viewer, input) })),
};
