import { createTRPCClient, httpLink } from '@trpc/client';
import type { inferRouterInputs, inferRouterOutputs } from '@trpc/server';
import { createTRPCOptionsProxy } from '@trpc/tanstack-react-query';
import { CALL_ID_HEADER_KEY } from '@/domain/headers';
import type { AppRouter } from '../../../server/router';
import { networkErrors } from './networkErrors';
import { callIdOf } from './oneCall';
import { queryClient } from './queryClient';
import { fetchFromServer } from './transport';

export type RouterInputs = inferRouterInputs<AppRouter>;
export type RouterOutputs = inferRouterOutputs<AppRouter>;

/** For the few calls that no screen waits for; screens go through `trpc`. */
export const trpcClient = createTRPCClient<AppRouter>({
  links: [
    networkErrors,
    httpLink({
      url: '/api/web/v2/trpc',
      methodOverride: 'POST',
      headers({ op: { input } }) {
        const callId = callIdOf(input);
        return callId ? { [CALL_ID_HEADER_KEY]: callId } : {};
      },
      fetch: fetchFromServer,
    }),
  ],
});

export { queryClient };
export const trpc = createTRPCOptionsProxy<AppRouter>({ client: trpcClient, queryClient });
