import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

export const useCheckAvailableUsername = (input: { username: string }, options?: QueryChoices) =>
  useQuery(trpc.accounts.checkAvailableUsername.queryOptions(input, options));
