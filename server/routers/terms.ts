/*
 * Shows the terms of service and keeps track of who accepted them. Reading them goes through
 * publicProcedure, while status and acceptance belong to the session's account. Both routers check
 * keys against the same literal.
 */
import { z } from 'zod';
import { accountProcedure, publicProcedure, router } from '../trpc';
import { acceptTerms, currentTerms, hasAcceptedTerms } from '../world/accounts/terms';

/**
 * A further document needs its key here and also in the status answer, which names
 * terms_of_service outright.
 */
const termsKey = z.literal('terms_of_service');

export const termsOfServiceRouter = router({
  getTermsOfServiceProcedure: publicProcedure
    .input(z.strictObject({ keys: z.array(termsKey) }))
    .query(() => currentTerms()),
});

export const termsAcceptanceRouter = router({
  getTermsAcceptanceStatusProcedure: accountProcedure
    .input(z.strictObject({ termsOfService: z.partialRecord(termsKey, z.unknown()) }))
    .query(({ ctx }) => ({
      terms_of_service: {
        hasAcceptedLatestVersion: hasAcceptedTerms(ctx.world, ctx.account._id, 'terms_of_service'),
      },
    })),
  acceptTermsOfServiceProcedure: accountProcedure
    .input(z.strictObject({ acceptances: z.array(z.strictObject({ key: termsKey, termsVersionId: z.string() })) }))
    .mutation(({ ctx, input }) => {
      // Acceptances are handled in the order sent, and a throw stops the rest. An empty list
      // records nothing and still answers success.
      for (const acceptance of input.acceptances) acceptTerms(ctx.world, ctx.account._id, acceptance);
      return { success: true };
    }),
});
