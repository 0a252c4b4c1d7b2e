import { z } from 'zod';
import { objectId } from '../../trpc';
import { approvalCounts, decideApprovals, pendingApprovals } from '../../world/checkout/approvals';
import { eventProcedure } from '../eventProcedure';

const approvalProcedure = eventProcedure('view_pending_orders');

export const approvalProcedures = {
  getPendingApprovals: approvalProcedure.query(({ ctx }) => ({
    pendingOrders: pendingApprovals(ctx.world, ctx.event),
  })),
  getApprovalStatuses: approvalProcedure.query(({ ctx }) => approvalCounts(ctx.world, ctx.event)),
  updatePendingApprovals: approvalProcedure
    .input(z.object({ updates: z.array(z.strictObject({ id: objectId, status: z.enum(['approved', 'denied']) })) }))
    .mutation(async ({ ctx, input }) => {
      await decideApprovals(ctx.world, ctx.event, input.updates);
      return { eventId: input.eventId };
    }),
};
