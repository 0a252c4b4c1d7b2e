import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { groupForTapToPay } from '../../world/door/inPersonPayments';

export const doorProcedures = {
  getGroupForTapToPay: sessionProcedure
    .input(z.strictObject({ groupId: objectId, eventId: objectId.optional() }))
    .query(({ ctx, input }) => groupForTapToPay(ctx.world, ctx.viewer, input)),
};
