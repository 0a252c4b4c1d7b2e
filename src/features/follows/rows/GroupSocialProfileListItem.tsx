import { getGroupProfileUrl } from '@/shell/navigation/profileUrls';
import { GroupImage } from '../AccountImage';
import type { SocialProfile } from '../SocialProfile';
import { useFollowAnswers } from '../useFollowAnswers';
import { useFollowGroup, useUnfollowGroup } from '../useFollowGroup';
import { withUnfollowAlert } from '../useFollowPress';
import { BaseSocialProfileListItem } from './BaseSocialProfileListItem';
import { FollowButton, UnfollowButton } from './followStateButtons';

export function GroupSocialProfileListItem({ profile }: { profile: SocialProfile }) {
  const { _id: groupId, name, isFollowing } = profile;
  const answer = useFollowAnswers({ eventName: 'Mobile- Follow Group - Following Page', entityName: 'group' });
  const follow = useFollowGroup(answer('follow'));
  const unfollow = useUnfollowGroup(answer('unfollow'));

  const action = isFollowing ? (
    <UnfollowButton
      name={name}
      isLoading={unfollow.isPending && unfollow.variables.groupId === groupId}
      onPress={() => withUnfollowAlert(() => unfollow.mutate({ groupId }), name)}
    />
  ) : (
    <FollowButton
      name={name}
      isLoading={follow.isPending && follow.variables.groupId === groupId}
      onPress={() => follow.mutate({ groupId })}
    />
  );

  return (
    <BaseSocialProfileListItem
      profile={profile}
      Image={GroupImage}
      action={action}
      profileLink={getGroupProfileUrl({ id: groupId })}
    />
  );
}
