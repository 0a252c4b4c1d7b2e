import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { ProfileBio } from '../kit/ProfileBio';
import { AccountProfileFollow } from './AccountProfileFollow';
import { AccountProfileMutualContacts } from './AccountProfileMutualContacts';

type Props = { account: AccountPublicProfile; shouldAllowFollow: boolean };

export const PublicProfileContent = ({ account, shouldAllowFollow }: Props) => (
  <>
    <ProfileBio profile={account.profile} />
    <AccountProfileMutualContacts mutualContacts={account.mutualContacts} />
    {shouldAllowFollow && (
      <AccountProfileFollow
        accountId={account.accountId}
        firstName={account.firstName}
        isFollowing={account.isViewerFollowing}
      />
    )}
  </>
);
