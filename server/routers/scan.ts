import { z } from 'zod';
import { objectId, router, sessionProcedure } from '../trpc';
import { checkIn } from '../world/door/checkIn';
import { validateMembershipTag } from '../world/door/membershipTags';

export const scanRouter = router({
  scanItems: sessionProcedure
    .input(
      z.strictObject({
        orderId: objectId,
        items: z.array(z.strictObject({ itemId: objectId, scanned: z.boolean() })).max(10_000),
        from: z.enum(['ticket_scanner', 'manual_check_in']),
        scanId: z.uuid().optional(),
      }),
    )
    .mutation(({ ctx, input }) => checkIn(ctx.world, ctx.viewer, input)),
});

export const scanningRouter = router({
  scanAndValidateNFC: sessionProcedure
    .input(z.strictObject({ eventId: objectId, nfcPayload: z.string(), nfcSerialNumber: z.string() }))
    .mutation(({ ctx, input }) => validateMembershipTag(ctx.world, ctx.viewer, input)),
});
