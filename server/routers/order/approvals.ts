import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { approvalCounts, decideApprovals, pendingApprovals } from '../../world/checkout/approvals';
import { eventById } from '../../world/events/events';
import { demand } from '../../world/groups/rights';

/** For the team members who may see and decide the event's requests. */
const approvalProcedure = sessionProcedure.input(z.object({ eventId: objectId })).use(({ ctx, input, next }) => {
  const event = eventById(ctx.world, input.eventId);
  demand(ctx.world, ctx.viewer, 'view_pending_orders', { event });
  return next({ ctx: { event } });
});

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
