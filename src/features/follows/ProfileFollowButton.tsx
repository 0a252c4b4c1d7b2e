import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useFollowPress, withUnfollowAlert } from './useFollowPress';

type ToggleProps = { isFollowing: boolean; toggleFollowing: () => void };

interface EntityProps {
  isFollowing: boolean;
  entityId: string;
  entityDisplayName?: string;
  onFollowEntity: (entityId: string) => void;
  onUnfollowEntity: (entityId: string) => void;
}

/** `toggleFollowing` also sees to the sign-in, and to the question before an unfollow. */
export const ProfileFollowButton = (props: ToggleProps | EntityProps) =>
  'toggleFollowing' in props ? <Toggle {...props} /> : <AccountToggle {...props} />;

const Toggle = ({ isFollowing, toggleFollowing }: ToggleProps) => (
  <LegacyButton variant={isFollowing ? 'dark' : 'white'} onPress={toggleFollowing} pressableStyle={{ width: '100%' }}>
    {isFollowing ? 'Following' : 'Follow'}
  </LegacyButton>
);

function AccountToggle({
  isFollowing,
  entityId,
  entityDisplayName = '',
  onFollowEntity,
  onUnfollowEntity,
}: EntityProps) {
  const toggleFollowing = useFollowPress({
    isFollowing,
    follow: () => onFollowEntity(entityId),
    askToUnfollow: () => withUnfollowAlert(() => onUnfollowEntity(entityId), entityDisplayName, 'account'),
  });
  return <Toggle isFollowing={isFollowing} toggleFollowing={toggleFollowing} />;
}
