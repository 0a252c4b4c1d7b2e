import { ProfileFollowButton } from '@/features/follows/ProfileFollowButton';
import { useToggleGroupFollow } from '@/features/follows/useToggleGroupFollow';
import { useOptInWithFollow } from '@/features/opt-ins/useOptInWithFollow';

type Props = { groupId: string; name: string; isFollowing: boolean };

export function GroupProfileFollow({ groupId, name, isFollowing }: Props) {
  const { following, toggleFollowing } = useToggleGroupFollow({
    groupId,
    isFollowing,
    trackAndToastParams: { entityName: name, eventName: 'Mobile- Follow Group - Group Profile' },
    ...useOptInWithFollow({ groupId, entityDisplayName: name, location: 'group-profile' }),
  });
  return <ProfileFollowButton isFollowing={following} toggleFollowing={toggleFollowing} />;
}
