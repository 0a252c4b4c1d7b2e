import { alert } from '@/platform/dialogs/alert';
import { getAccountProfileUrl } from '@/shell/navigation/profileUrls';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { AccountImage } from '../AccountImage';
import type { SocialProfile } from '../SocialProfile';
import { useBlockAccount, useUnblockAccount } from '../useBlockAccount';
import { useFollowAccount, useUnfollowAccount } from '../useFollowAccount';
import { useFollowAnswers } from '../useFollowAnswers';
import { withUnfollowAlert } from '../useFollowPress';
import { BaseSocialProfileListItem } from './BaseSocialProfileListItem';
import { FollowButton, Private, UnfollowButton } from './followStateButtons';

type Props = { profile: SocialProfile };

export function AccountSocialProfileListItem({ profile }: Props) {
  const { _id: accountId, name, isFollowing, isPrivate } = profile;
  const { showFailure } = useToast();
  const answer = useFollowAnswers({ eventName: 'Mobile- Follow Account - Following Page', entityName: 'account' });
  const follow = useFollowAccount(answer('follow'));
  const unfollow = useUnfollowAccount(answer('unfollow'));
  const block = useBlockAccount({ onError: (error) => showFailure(error, 'Failed to block account') });

  const askToBlock = () =>
    alert(
      'Are you sure?',
      `Blocking ${name} will hide your profile from them on guestlists and other social features. You can change your profile privacy settings in Account Settings under the Account tab`,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Block', style: 'destructive', onPress: () => block.mutate({ accountId }) },
      ],
    );

  // Rows are reused: a request that is under way may be for the person who stood here before.
  const action = isFollowing ? (
    <UnfollowButton
      name={name}
      isLoading={unfollow.isPending && unfollow.variables.accountId === accountId}
      onPress={() => withUnfollowAlert(() => unfollow.mutate({ accountId }), name, 'account')}
    />
  ) : isPrivate ? (
    <Private />
  ) : (
    <FollowButton
      name={name}
      isLoading={follow.isPending && follow.variables.accountId === accountId}
      onPress={() => follow.mutate({ accountId })}
    />
  );

  return (
    <BaseSocialProfileListItem
      profile={profile}
      Image={AccountImage}
      action={action}
      profileLink={isPrivate ? undefined : getAccountProfileUrl({ id: accountId })}
      secondaryActions={[{ title: `Block ${name}`, variant: 'red', onPress: askToBlock }]}
    />
  );
}

export function BlockedAccountSocialProfileListItem({ profile }: Props) {
  const { _id: accountId, name } = profile;
  const { showFailure } = useToast();
  const unblock = useUnblockAccount({ onError: (error) => showFailure(error, 'Failed to unblock account') });
  return (
    <BaseSocialProfileListItem
      profile={profile}
      Image={AccountImage}
      action={<TemporarySmallButton disabled>Blocked</TemporarySmallButton>}
      profileLink={getAccountProfileUrl({ id: accountId })}
      secondaryActions={[{ title: `Unblock ${name}`, variant: 'white', onPress: () => unblock.mutate({ accountId }) }]}
    />
  );
}
