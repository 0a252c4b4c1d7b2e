import { z } from 'zod';
import { groupContactSchema, groupIdentitySchema, groupSocialsSchema, webAddressSchema } from '@/domain';
import { accountProcedure, objectId } from '../../trpc';
import {
  editableGroup,
  isUrlFreeFor,
  updateCustomLinks,
  updateGroupSettings,
} from '../../world/group-settings/settings';

const { url } = groupIdentitySchema.shape;

const updates = z
  .strictObject({
    name: z.string().trim().min(1, 'Please give your organization a name.'),
    url,
    bio: z.string(),
    ...groupContactSchema.shape,
    ...groupSocialsSchema.shape,
    displayAttendeeCount: z.boolean(),
    aviLocation: z.string(),
    header: z.string(),
  })
  .partial();

const link = { title: z.string().trim().min(1, 'Title is required'), url: webAddressSchema() };
const place = { index: z.int().min(0), was: z.strictObject({ title: z.string(), url: z.string() }).optional() };

const linkUpdate = z.discriminatedUnion('action', [
  z.strictObject({ action: z.literal('create'), ...link }),
  z.strictObject({ action: z.literal('update'), ...place, ...link }),
  z.strictObject({ action: z.literal('delete'), ...place }),
]);

export const settingsProcedures = {
  checkGroupUrlIsUnique: accountProcedure
    .input(z.strictObject({ groupId: objectId, url }))
    .query(({ ctx: { world, account }, input }) => ({
      isUnique: isUrlFreeFor(world, editableGroup(world, account, input.groupId), input.url),
    })),

  updateGroupSettings: accountProcedure
    .input(z.strictObject({ groupId: objectId, updates }))
    .mutation(({ ctx, input }) => {
      updateGroupSettings(ctx.world, ctx.account, input.groupId, input.updates);
      return { success: true };
    }),

  updateGroupCustomLinks: accountProcedure
    .input(z.strictObject({ groupId: objectId, update: linkUpdate }))
    .mutation(({ ctx, input }) =>
      updateCustomLinks(editableGroup(ctx.world, ctx.account, input.groupId), input.update),
    ),
};
