import { useMutation } from '@tanstack/react-query';
import { queryClient, trpc } from '@/services/api/trpc';

// The pages of the organization's events say whether one follows it. They ask again when they are next opened.
const forgetFollowState = () =>
  queryClient.invalidateQueries({ ...trpc.events.getEventByUrl.queryFilter(), refetchType: 'none' });

export const useFollowGroup = () =>
  useMutation(trpc.social.account.followGroup.mutationOptions({ onSuccess: forgetFollowState }));

export const useUnfollowGroup = () =>
  useMutation(trpc.social.account.unfollowGroup.mutationOptions({ onSuccess: forgetFollowState }));
