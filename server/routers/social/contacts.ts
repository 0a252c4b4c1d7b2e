import { z } from 'zod';
import { accountProcedure } from '../../trpc';
import { accountsInContacts } from '../../world/accounts/follows';

export const contactProcedures = {
  getAccountsFromContactImport: accountProcedure
    .input(z.strictObject({ emails: z.array(z.string()), phoneNumbers: z.array(z.string()) }))
    .mutation(({ ctx, input }) => ({ accounts: accountsInContacts(ctx.world, ctx.account, input) })),
};
