import { LegacyButton } from '@/ui/foundation/press/LegacyButton';

type Props = { isFollowing: boolean; toggleFollowing: () => void };

export const ProfileFollowButton = ({ isFollowing, toggleFollowing }: Props) => (
  <LegacyButton variant={isFollowing ? 'dark' : 'white'} onPress={toggleFollowing} pressableStyle={{ width: '100%' }}>
    {isFollowing ? 'Following' : 'Follow'}
  </LegacyButton>
);
