import { queryClient } from './queryClient';

/** Calls back when the procedure that failed with this error has succeeded. Returns a function that stops watching. */
export function whenMended(error: unknown, onMended: () => void) {
  const mutations = queryClient.getMutationCache();
  return mutations.subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'success') return;
    const { mutationKey } = event.mutation.options;
    if (mutations.find({ mutationKey, predicate: ({ state }) => state.error === error })) onMended();
  });
}
