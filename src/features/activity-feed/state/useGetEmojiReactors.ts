import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** Who reacted to a post or a reply. An answer is never fresh: who has just reacted expects to be among them. */
export const useGetEmojiReactors = (input: RouterInputs['stream']['getEmojiReactors'], options?: QueryChoices) =>
  useQuery(trpc.stream.getEmojiReactors.queryOptions(input, { staleTime: 0, ...options }));
