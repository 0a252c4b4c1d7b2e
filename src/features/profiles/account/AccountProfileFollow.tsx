import { ProfileFollowButton } from '@/features/follows/ProfileFollowButton';
import { useFollowAccount, useUnfollowAccount } from '@/features/follows/useFollowAccount';
import { useFollowAnswers } from '@/features/follows/useFollowAnswers';
import { ModalControllerType, useModal } from '@/features/opt-ins/useModal';

type Props = { accountId: string; isFollowing: boolean; firstName: string };

/** `isFollowing` comes from the cached profile, into which a follow writes itself. */
export function AccountProfileFollow({ accountId, isFollowing, firstName }: Props) {
  const { openModal } = useModal();
  const answer = useFollowAnswers({ entityName: firstName, eventName: 'Mobile- Follow Account - Account Profile' });
  const follow = useFollowAccount(
    answer('follow', () =>
      openModal(ModalControllerType.OPT_IN_MODAL, {
        entityDisplayName: firstName,
        location: 'account-profile',
        groupId: accountId,
      }),
    ),
  );
  const unfollow = useUnfollowAccount(answer('unfollow'));

  return (
    <ProfileFollowButton
      isFollowing={isFollowing}
      entityId={accountId}
      entityDisplayName={firstName}
      onFollowEntity={() => follow.isPending || follow.mutate({ accountId })}
      onUnfollowEntity={() => unfollow.mutate({ accountId })}
    />
  );
}
