/*
 * Checks contact data from the app and passes it to the world together with the session's account.
 * The procedures form a plain object, not a router, because socialRouter spreads them among its
 * own keys.
 */
import { z } from 'zod';
import { accountProcedure } from '../../trpc';
import { accountsInContacts, attributeSignup } from '../../world/profiles/contacts';

/**
 * Either contact list may be empty. A contact to attribute needs 1 to 320 characters, but isn't
 * compared with its contactType here.
 */
export const contactProcedures = {
  getAccountsFromContactImport: accountProcedure
    .input(z.strictObject({ emails: z.array(z.string()), phoneNumbers: z.array(z.string()) }))
    .mutation(({ ctx, input }) => ({ accounts: accountsInContacts(ctx.world, ctx.account, input) })),

  getSignupAttribution: accountProcedure
    .input(
      z.strictObject({
        contact: z.string().min(1).max(320),
        contactType: z.enum(['phone', 'email']),
        source: z.literal('contact-import'),
      }),
    )
    .mutation(({ ctx, input }) => ({ attributionId: attributeSignup(ctx.world, ctx.account._id, input) })),
};
