import type { QueryFilters } from '@tanstack/react-query';
import { queryClient } from './trpc';

/** No answer from before a write may land after it. A first load is left alone: nothing would start it again. */
export const cancelRefetches = (...reads: QueryFilters[]) =>
  Promise.all(
    reads.map((read) => queryClient.cancelQueries({ ...read, predicate: ({ state }) => state.data !== undefined })),
  );
