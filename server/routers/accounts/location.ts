import { z } from 'zod';
import { accountProcedure } from '../../trpc';
import { now } from '../../world/instants';

const position = z.strictObject({
  deviceLatitude: z.number().min(-90).max(90),
  deviceLongitude: z.number().min(-180).max(180),
});

export const locationProcedures = {
  /** A device that couldn't find itself reports without a position, and the last one stands. */
  updateLastKnownLocation: accountProcedure.input(position.optional()).mutation(({ ctx, input }) => {
    if (!input) return null;
    const { deviceLatitude: latitude, deviceLongitude: longitude } = input;
    ctx.world.lastKnownLocations.set(ctx.account._id, { latitude, longitude, reportedAt: now() });
    return null;
  }),
};
