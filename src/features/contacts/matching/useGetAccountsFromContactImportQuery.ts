import { skipToken, useQuery } from '@tanstack/react-query';
import { CONTACT_IMPORT_KEY } from '@/features/follows/useOptimisticUpdateGetAccountsFromContactImport';
import { trpcClient } from '@/services/api/trpc';
import type { CleanedContactInfo } from './cleanContact';

/** The server offers the matching as a mutation. Held as a query, its answer serves every screen. */
export const useGetAccountsFromContactImportQuery = (addresses: CleanedContactInfo | undefined) =>
  useQuery({
    queryKey: CONTACT_IMPORT_KEY,
    queryFn: addresses ? () => trpcClient.social.getAccountsFromContactImport.mutate(addresses) : skipToken,
  });
