import type { QueryKey, QueryState } from '@tanstack/react-query';
import { queryClient } from './trpc';

type Held = { queryKey: QueryKey; state: Pick<QueryState, 'dataUpdatedAt' | 'isInvalidated'> };

/**
 * Changes one thing in an answer that is held. The answer is no fresher for it, and screens count their views by its
 * time. Nor is it whole again, when another write had made it stale.
 */
export function writeHeld({ queryKey, state }: Held, answer: object) {
  queryClient.setQueryData(queryKey, answer, { updatedAt: state.dataUpdatedAt });
  if (state.isInvalidated) void queryClient.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
}
