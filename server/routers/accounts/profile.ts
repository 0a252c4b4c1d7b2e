import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, publicProcedure } from '../../trpc';
import { cursorInput } from '../../world/pages';
import {
  accountPublicProfile,
  addProfileView,
  findProfileOwner,
  previousEventsPage,
} from '../../world/profiles/accountProfile';

const who = { accountId: objectId.optional(), username: z.string().optional() };

export const profileProcedures = {
  getAccountPublicProfile: publicProcedure.input(z.strictObject(who)).query(({ ctx: { world, account }, input }) => ({
    accountPublicProfile: accountPublicProfile(world, findProfileOwner(world, input, account), account),
  })),

  getAccountProfilePreviousEvents: publicProcedure
    .input(pagedInput({ ...who, limit: z.int().min(1).max(100), cursor: cursorInput }))
    .query(({ ctx: { world, account }, input: { limit, cursor, ...owner } }) =>
      previousEventsPage(world, findProfileOwner(world, owner, account), account, { limit, cursor }),
    ),

  addProfileView: accountProcedure.input(z.strictObject(who)).mutation(({ ctx: { world, account }, input }) => {
    addProfileView(world, findProfileOwner(world, input, account), account);
    return null;
  }),
};
