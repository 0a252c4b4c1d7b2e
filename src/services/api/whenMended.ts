import { hashKey } from '@tanstack/react-query';
import { failedWrites, queryClient } from './queryClient';

/** Calls back when the procedure that failed with this error has succeeded. Returns a function that stops watching. */
export function whenMended(error: unknown, onMended: () => void) {
  const failed = failedWrites.get(error as object);
  if (!failed) return undefined;
  return queryClient.getMutationCache().subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'success') return;
    if (hashKey(event.mutation.options.mutationKey ?? []) === hashKey(failed)) onMended();
  });
}
