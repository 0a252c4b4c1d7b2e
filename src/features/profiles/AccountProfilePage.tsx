import { useAccountProfilePageSearchParams } from '@/shell/navigation/params/people';
import { AccountProfile } from './AccountProfile';
import { ProfileWrapper } from './ProfileWrapper';

export function AccountProfilePage() {
  const identifier = useAccountProfilePageSearchParams();
  return (
    <ProfileWrapper>
      <AccountProfile {...identifier} />
    </ProfileWrapper>
  );
}
