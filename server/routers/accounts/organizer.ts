import { z } from 'zod';
import { accountProcedure, objectId } from '../../trpc';
import { makeDefaultGroup } from '../../world/organizer/organizerGroup';

export const organizerProcedures = {
  updateDefaultGroup: accountProcedure.input(z.strictObject({ groupId: objectId })).mutation(({ ctx, input }) => {
    makeDefaultGroup(ctx.world, { type: 'account', account: ctx.account }, input.groupId);
    return { success: true };
  }),
};
