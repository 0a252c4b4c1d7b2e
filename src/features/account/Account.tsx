import { AccountProfile } from '@/features/profiles/AccountProfile';
import { ProfileWrapper } from '@/features/profiles/ProfileWrapper';
import { useSession } from '@/services/session/SessionContext';

/** The first screen of the user tab. */
export function Account() {
  const { isAccountSession } = useSession();
  if (!isAccountSession) return null;
  return (
    <ProfileWrapper>
      <AccountProfile />
    </ProfileWrapper>
  );
}
