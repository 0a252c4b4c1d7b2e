import { TRPCError } from '@trpc/server';
import { z } from 'zod';
import { accountProcedure, type Context, objectId, pagedInput, publicProcedure } from '../../trpc';
import type { Account } from '../../world/accounts/records';
import { cursorInput } from '../../world/pages';
import {
  accountPublicProfile,
  addProfileView,
  findProfileOwner,
  previousEventsPage,
  type Who,
} from '../../world/profiles/accountProfile';

const who = { accountId: objectId.optional(), username: z.string().optional() };

/** Only who is signed in asks for themselves: without a session theirs has ended, and the app must hear so. */
function ownerOf({ world, account, viewer }: Context & { account?: Account }, { accountId, username }: Who) {
  if (!viewer && !accountId && username === undefined)
    throw new TRPCError({ code: 'UNAUTHORIZED', message: 'Please sign in.' });
  return findProfileOwner(world, { accountId, username }, account);
}

export const profileProcedures = {
  getAccountPublicProfile: publicProcedure.input(z.strictObject(who)).query(({ ctx, input }) => ({
    accountPublicProfile: accountPublicProfile(ctx.world, ownerOf(ctx, input), ctx.account),
  })),

  getAccountProfilePreviousEvents: publicProcedure
    .input(pagedInput({ ...who, limit: z.int().min(1).max(100), cursor: cursorInput }))
    .query(({ ctx, input: { limit, cursor, ...owner } }) =>
      previousEventsPage(ctx.world, ownerOf(ctx, owner), ctx.account, { limit, cursor }),
    ),

  addProfileView: accountProcedure.input(z.strictObject(who)).mutation(({ ctx: { world, account }, input }) => {
    addProfileView(world, findProfileOwner(world, input, account), account);
    return null;
  }),
};
