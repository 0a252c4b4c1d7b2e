import { TRPCError } from '@trpc/server';
import { z } from 'zod';
import { pagedInput, publicProcedure, router } from '../trpc';
import { searchAccounts, searchAccountsByPhone, searchEvents, searchOrganizations } from '../world/discover/search';
import { cursorInput } from '../world/pages';

const searchQuery = z.string().max(500, 'That search is too long.');
const paging = { limit: z.int().min(1).max(100).default(5), cursor: cursorInput };

export const searchRouter = router({
  searchForEvents: publicProcedure
    .input(pagedInput({ searchQuery, showPreviousEvents: z.boolean().default(false), ...paging }))
    .query(({ ctx, input }) => searchEvents(ctx.world, input)),

  searchForOrganizations: publicProcedure
    .input(pagedInput({ searchQuery, ...paging }))
    .query(({ ctx, input }) => searchOrganizations(ctx.world, input)),

  searchForAccounts: publicProcedure
    .input(pagedInput({ searchQuery: searchQuery.default(''), phone: z.string().max(40).optional(), ...paging }))
    .query(({ ctx: { world, account, viewer }, input: { phone, ...search } }) => {
      if (phone === undefined) return searchAccounts(world, search, account);
      if (!account)
        throw new TRPCError({ code: viewer ? 'FORBIDDEN' : 'UNAUTHORIZED', message: 'This needs an account.' });
      return searchAccountsByPhone(world, { ...search, phone }, account);
    }),
});
