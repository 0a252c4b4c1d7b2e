import { z } from 'zod';
import { bioSchema, DAY_MS, HOUR_MS, orEmpty, personNameSchema, socialMediaSchemae, usernameSchema } from '@/domain';
import { accountProcedure, objectId } from '../../trpc';
import {
  isUsernameAvailable,
  ownAccount,
  updateAccountSettings,
  updateOwnAccount,
} from '../../world/accounts/ownAccount';
import { groupsOfAccount } from '../../world/groups/groups';
import { now } from '../../world/instants';
import { deleteAccount } from '../../world/leaving/deleteAccount';
import { makeDefaultGroup } from '../../world/organizer/organizerGroup';

const dateOfBirth = z.iso
  .datetime('Please choose a valid date of birth.')
  .transform((text) => new Date(text))
  // In the first time zone, "today" begins 14 hours before it does in UTC.
  .refine(
    (day) => +day % DAY_MS === 0 && day.getUTCFullYear() >= 1900 && +day <= Date.now() + 14 * HOUR_MS,
    'Please choose a date of birth between 1900 and today.',
  )
  .transform((day) => day.toISOString());

const accountPatch = z
  .strictObject({
    ...personNameSchema.shape,
    username: usernameSchema,
    bio: bioSchema,
    instagram: socialMediaSchemae.instagram,
    twitter: socialMediaSchemae.twitter,
    linkedIn: z.string().max(300).pipe(orEmpty(socialMediaSchemae.linkedIn)),
    avi: z.string().max(2000),
    dateOfBirth,
  })
  .partial();

const settingsPatch = z
  .strictObject({
    smsOptIn: z.boolean(),
    hideMeFromGuestLists: z.boolean(),
    profilePermissions: z
      .strictObject({ isPublicProfile: z.boolean(), showGoingToEvents: z.boolean(), showPhotosOfMe: z.boolean() })
      .partial(),
    selectedTopCategories: z
      .array(z.string())
      .max(100)
      .refine((tags) => new Set(tags).size === tags.length, 'A category is named twice.'),
  })
  .partial();

const position = z.strictObject({
  deviceLatitude: z.number().min(-90).max(90),
  deviceLongitude: z.number().min(-180).max(180),
});

const nothing = z.strictObject({}).transform(() => undefined);

export const ownAccountProcedures = {
  getAccount: accountProcedure.query(({ ctx }) => ({ account: ownAccount(ctx.account) })),
  getAllGroups: accountProcedure.query(({ ctx }) => ({ groups: groupsOfAccount(ctx.world, ctx.account) })),

  checkAvailableUsername: accountProcedure
    .input(z.strictObject({ username: usernameSchema }))
    .query(({ ctx, input }) => ({ isAvailable: isUsernameAvailable(ctx.world, ctx.account, input.username) })),

  updateOwnAccount: accountProcedure.input(accountPatch).mutation(({ ctx, input }) => {
    updateOwnAccount(ctx.world, ctx.account, input);
    return { success: true };
  }),

  updateAccountSettings: accountProcedure.input(settingsPatch).mutation(({ ctx, input }) => {
    updateAccountSettings(ctx.world, ctx.account, input);
    return { success: true };
  }),

  updateDefaultGroup: accountProcedure.input(z.strictObject({ groupId: objectId })).mutation(({ ctx, input }) => {
    makeDefaultGroup(ctx.world, { type: 'account', account: ctx.account }, input.groupId);
    return { success: true };
  }),

  // A device that couldn't find itself reports without a position, and the last one stands. The app's writes always send
  // an object.
  updateLastKnownLocation: accountProcedure.input(position.or(nothing).optional()).mutation(({ ctx, input }) => {
    if (!input) return null;
    const { deviceLatitude: latitude, deviceLongitude: longitude } = input;
    ctx.world.lastKnownLocations.set(ctx.account._id, { latitude, longitude, reportedAt: now() });
    return null;
  }),

  deleteOwnAccount: accountProcedure.mutation(async ({ ctx }) => {
    await deleteAccount(ctx.world, ctx.account);
    return { success: true };
  }),
};
