import { useState } from 'react';
import { useFollowGroup, useUnfollowGroup } from './useFollowGroup';
import { useFollowPress, withUnfollowAlert } from './useFollowPress';
import { type TrackAndToastParams, useTrackAndToast } from './useTrackAndToast';

interface Options {
  groupId: string;
  /** What the server last said. */
  isFollowing: boolean;
  trackAndToastParams: TrackAndToastParams;
  onFollow?: () => void;
  onUnfollow?: () => void;
}

/** Follows an organization or, after a question, unfollows it. Who isn't signed in signs in first. */
export function useToggleGroupFollow({ groupId, isFollowing, trackAndToastParams, onFollow, onUnfollow }: Options) {
  const [following, setFollowing] = useState(isFollowing);
  const [lastHeard, setLastHeard] = useState(isFollowing);
  if (lastHeard !== isFollowing) {
    setLastHeard(isFollowing);
    setFollowing(isFollowing);
  }

  const { track, toast } = useTrackAndToast(trackAndToastParams);
  const answer = (action: 'follow' | 'unfollow', onDone?: () => void) => ({
    onSuccess: () => {
      track(action);
      setFollowing(action === 'follow');
      onDone?.();
    },
    onError: (error: unknown) => toast(action, error),
  });
  const follow = useFollowGroup(answer('follow', onFollow));
  const unfollow = useUnfollowGroup(answer('unfollow', onUnfollow));

  const toggleFollowing = useFollowPress({
    isFollowing: following,
    follow: () => follow.isPending || follow.mutate({ groupId }),
    askToUnfollow: () => withUnfollowAlert(() => unfollow.mutate({ groupId }), trackAndToastParams.entityName),
  });
  return { following, toggleFollowing };
}
