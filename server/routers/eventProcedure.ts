import { z } from 'zod';
import type { PermissionKey } from '@/domain';
import { objectId, sessionProcedure } from '../trpc';
import { eventById } from '../world/events/events';
import { demand } from '../world/groups/rights';

/** Lets in who holds this right at the event that the input names, and adds the event to the context. */
export const eventProcedure = (key: PermissionKey) =>
  sessionProcedure.input(z.object({ eventId: objectId })).use(({ ctx, input, next }) => {
    const event = eventById(ctx.world, input.eventId);
    demand(ctx.world, ctx.viewer, key, { event });
    return next({ ctx: { event } });
  });
