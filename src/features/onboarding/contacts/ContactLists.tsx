import { pluralize } from '@/domain/text';
import { type InvitableContact, idsToFollow, type SocialProfile } from '@/features/follows/SocialProfile';
import { useFollowAccount, useUnfollowAccount } from '@/features/follows/useFollowAccount';
import { withUnfollowAlert } from '@/features/follows/useFollowPress';
import { useInviteContact } from '@/features/follows/useInviteContact';
import { useNow } from '@/platform/device/useNow';
import { timeOnPlatformFormatter } from '@/shell/text/timeOnPlatform';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { haptic } from '@/ui/foundation/press/haptics';
import { Text } from '@/ui/foundation/text/Text';
import { ContactRow } from './ContactRow';
import { SearchableContacts } from './SearchableContacts';

/** The contacts who have an account. */
export function FollowList({ accounts }: { accounts: SocialProfile[] }) {
  const { showFailure } = useToast();
  const feedback = (failure: string) => ({
    onSuccess: () => haptic('success'),
    onError(error: unknown) {
      showFailure(error, failure);
      haptic('error');
    },
  });
  const follow = useFollowAccount(feedback('Failed to follow account'));
  const followAll = useFollowAccount(feedback('Failed to follow account'));
  const unfollow = useUnfollowAccount(feedback('Failed to unfollow account'));
  const targets = idsToFollow(accounts);

  return (
    <SearchableContacts
      people={accounts}
      keyOf={({ _id }) => _id}
      action={
        <Button
          size="sm"
          shape="pill"
          disabled={followAll.isSuccess || !targets.length}
          onPress={() => followAll.mutate({ accountId: targets })}
        >
          <Text className="font-sans-medium">Follow all</Text>
        </Button>
      }
      renderPerson={(account) => (
        <FollowListItem
          account={account}
          onFollow={() => follow.mutate({ accountId: account._id })}
          onUnfollow={() =>
            withUnfollowAlert(() => unfollow.mutate({ accountId: account._id }), account.name, 'account')
          }
        />
      )}
    />
  );
}

type ItemProps = { account: SocialProfile; onFollow: () => void; onUnfollow: () => void };

function FollowListItem({ account, onFollow, onUnfollow }: ItemProps) {
  const { name, avi, isFollowing, numEventsAttended: events, userSince } = account;
  return (
    <ContactRow
      name={name}
      avi={avi}
      detail={[
        // Who keeps their events to themselves has no number.
        events !== undefined && `${events} ${pluralize('event', events)}`,
        timeOnPlatformFormatter(userSince, useNow()),
      ]
        .filter(Boolean)
        .join(' · ')}
      buttonText={isFollowing ? 'Following' : 'Follow'}
      onPress={isFollowing ? onUnfollow : onFollow}
    />
  );
}

/** The contacts who have no account. */
export function InviteList({ contacts }: { contacts: InvitableContact[] }) {
  const { invite } = useInviteContact();
  return (
    <SearchableContacts
      people={contacts}
      keyOf={({ name }, index) => `${name}-${index}`}
      renderPerson={(person) => <InviteListItem {...person} onInvite={() => invite(person.contact)} />}
    />
  );
}

const InviteListItem = ({ name, contact, onInvite }: InvitableContact & { onInvite: () => void }) => (
  <ContactRow name={name} detail={contact.phone || contact.email} buttonText="Invite" onPress={onInvite} />
);
