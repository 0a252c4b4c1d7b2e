import { MutationCache, type MutationKey, type Query, QueryCache, QueryClient } from '@tanstack/react-query';
import { getErrorCode, isRefusal, isTimeout } from './errors';

const MAX_RETRIES = 2;
const REST_AFTER_LOSS_MS = 10_000;

/** The procedure that each error came from. The cache itself may drop a mutation as soon as it is tried again. */
export const failedWrites = new WeakMap<object, MutationKey | undefined>();

export const queryClient = new QueryClient({
  // An answer shows that the network is back. A phone in a crowd calls itself connected all the while.
  queryCache: new QueryCache({ onSuccess: () => void askAgain(isLostForLong) }),
  mutationCache: new MutationCache({
    onError(error, _input, _context, { options }) {
      if (error instanceof Object) failedWrites.set(error, options.mutationKey);
    },
  }),
  defaultOptions: {
    queries: {
      staleTime: 5 * 60 * 1000,
      refetchOnWindowFocus: false,
      // Without a network a call fails and its screen says so; it would otherwise wait without an end.
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failures, error) => failures < MAX_RETRIES && !isTimeout(error) && !isRefusal(error),
    },
    mutations: { networkMode: 'always' },
  },
});

const isUnanswered = ({ state }: Query) => !!state.error && state.data === undefined && !isRefusal(state.error);

const isLostForLong = (query: Query) =>
  isUnanswered(query) &&
  !getErrorCode(query.state.error) &&
  query.state.errorUpdatedAt < Date.now() - REST_AFTER_LOSS_MS;

const askAgain = (predicate: (query: Query) => boolean) =>
  queryClient.refetchQueries({ type: 'active', fetchStatus: 'idle', predicate });

/** All of them, not only what a screen complains of: an outage also hits the rights, the account and the figures. */
export const retryFailedReads = () => askAgain(isUnanswered);
