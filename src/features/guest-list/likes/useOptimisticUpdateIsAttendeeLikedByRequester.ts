import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';

export type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];

/** Changes what the app remembers about the viewer's like of one guest. */
export function useOptimisticUpdateIsAttendeeLikedByRequester(attendee: Attendee) {
  const question = trpc.events.isAttendeeLikedByRequester;
  const setIsLiked = (isLiked: boolean) => void queryClient.setQueryData(question.queryKey(attendee), isLiked);
  return {
    setIsLiked,
    async cancelAndSetIsLiked(isLiked: boolean) {
      await queryClient.cancelQueries(question.pathFilter());
      setIsLiked(isLiked);
    },
    invalidateIsLiked: () => queryClient.invalidateQueries(question.queryFilter(attendee)),
  };
}
