import type { QueryFilters } from '@tanstack/react-query';
import { queryClient } from './trpc';

/** Keeps reads from before a write from landing after it. A first load is left alone: nothing would start it again. */
export const cancelRefetches = (...reads: QueryFilters[]) =>
  Promise.all(
    reads.map((read) => queryClient.cancelQueries({ ...read, predicate: ({ state }) => state.data !== undefined })),
  );
