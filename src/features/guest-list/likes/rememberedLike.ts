import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';

export type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];

const question = trpc.events.isAttendeeLikedByRequester;

/** What the app remembers about the viewer's like of one guest. */
export const rememberedLike = (attendee: Attendee) => ({
  setIsLiked: (isLiked: boolean) => void queryClient.setQueryData(question.queryKey(attendee), isLiked),
  async cancelAndSetIsLiked(isLiked: boolean) {
    await queryClient.cancelQueries(question.pathFilter());
    this.setIsLiked(isLiked);
  },
  invalidateIsLiked: () => queryClient.invalidateQueries(question.queryFilter(attendee)),
});
