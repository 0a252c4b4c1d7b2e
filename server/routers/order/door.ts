import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { lookUpOrder } from '../../world/door/lookup';

export const doorProcedures = {
  getOrderAndAccountData: sessionProcedure
    .input(z.strictObject({ orderId: z.string(), eventId: objectId }))
    .query(({ ctx, input }) => lookUpOrder(ctx.world, ctx.viewer, input)),
};
