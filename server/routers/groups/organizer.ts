import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, publicProcedure } from '../../trpc';
import { groupEvents } from '../../world/organizer/organizerEvents';
import { groupAnalytics, organizerGroup } from '../../world/organizer/organizerGroup';
import { cursorInput } from '../../world/pages';

const ofGroup = z.strictObject({ groupId: objectId });

export const organizerProcedures = {
  // A visitor's form for a new event may name an organization. "Please sign in" would end that form.
  getGroup: publicProcedure
    .input(ofGroup)
    .query(({ ctx, input }) => ({ group: organizerGroup(ctx.world, ctx.viewer, input.groupId) })),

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
