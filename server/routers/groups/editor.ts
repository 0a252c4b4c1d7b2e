import { z } from 'zod';
import { createNewGroupSchema } from '@/domain';
import { accountProcedure, objectId } from '../../trpc';
import { createGroup } from '../../world/editor/createGroup';

export const editorProcedures = {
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
};
