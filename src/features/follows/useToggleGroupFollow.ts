import { useState } from 'react';
import { type TrackAndToastParams, useFollowAnswers } from './useFollowAnswers';
import { useFollowGroup, useUnfollowGroup } from './useFollowGroup';
import { useFollowPress, withUnfollowAlert } from './useFollowPress';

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

  const answer = useFollowAnswers(trackAndToastParams);
  const follow = useFollowGroup(
    answer('follow', () => {
      setFollowing(true);
      onFollow?.();
    }),
  );
  const unfollow = useUnfollowGroup(
    answer('unfollow', () => {
      setFollowing(false);
      onUnfollow?.();
    }),
  );

  const toggleFollowing = useFollowPress({
    isFollowing: following,
    follow: () => follow.isPending || follow.mutate({ groupId }),
    askToUnfollow: () => withUnfollowAlert(() => unfollow.mutate({ groupId }), trackAndToastParams.entityName),
  });
  return { following, toggleFollowing };
}
