import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { organizerEvent } from '../../world/organizer/organizerEvents';

export const organizerProcedures = {
  getEvent: sessionProcedure
    .input(z.strictObject({ eventId: objectId }))
    .query(({ ctx, input }) => organizerEvent(ctx.world, ctx.viewer, input.eventId)),
};
