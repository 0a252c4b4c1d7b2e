import { z } from 'zod';
import { createNewGroupSchema } from '@/domain';
import { accountProcedure, objectId, pagedInput, publicProcedure, sessionProcedure } from '../../trpc';
import { groupForTapToPay } from '../../world/door/inPersonPayments';
import { createGroup } from '../../world/editor/createGroup';
import { groupEvents } from '../../world/organizer/organizerEvents';
import { groupAnalytics, organizerGroup } from '../../world/organizer/organizerGroup';
import { cursorInput } from '../../world/pages';

const ofGroup = z.strictObject({ groupId: objectId });

export const organizerProcedures = {
  createNewGroup: accountProcedure
    .input(
      createNewGroupSchema
        .extend({
          groupName: z.string().trim().min(1, 'Please give your organization a name.'),
          pendingEventId: objectId.optional(),
          requestId: z.string().min(1).max(100).optional(),
        })
        .strict(),
    )
    .mutation(({ ctx, input }) => ({ groupId: createGroup(ctx.world, ctx.account, input) })),

  // A visitor's form for a new event may name an organization. "Please sign in" would end that form.
  getGroup: publicProcedure
    .input(ofGroup)
    .query(({ ctx, input }) => ({ group: organizerGroup(ctx.world, ctx.viewer, input.groupId) })),

  getGroupForTapToPay: sessionProcedure
    .input(ofGroup.extend({ eventId: objectId.optional() }))
    .query(({ ctx, input }) => groupForTapToPay(ctx.world, ctx.viewer, input)),

  getGroupAnalytics: accountProcedure
    .input(ofGroup)
    .query(({ ctx, input }) => groupAnalytics(ctx.world, ctx.viewer, input.groupId)),

  getGroupEvents: accountProcedure
    .input(
      pagedInput({
        groupId: objectId,
        status: z.enum(['active', 'past']),
        search: z.string().max(200).optional(),
        limit: z.int().min(1).max(100).optional(),
        cursor: cursorInput,
      }),
    )
    .query(({ ctx, input }) => groupEvents(ctx.world, ctx.viewer, input)),
};
