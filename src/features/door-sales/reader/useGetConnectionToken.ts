import { type RouterInputs, trpcClient } from '@/services/api/trpc';

/** A token is a secret and works once, so it stays out of the query cache: each call of the result asks anew. */
export const useGetConnectionToken = (input: RouterInputs['tapToPay']['getConnectionToken']) => () =>
  trpcClient.tapToPay.getConnectionToken.query(input);
