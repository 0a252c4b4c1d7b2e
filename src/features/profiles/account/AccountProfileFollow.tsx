import { ProfileFollowButton } from '@/features/follows/ProfileFollowButton';
import { useFollowAccount, useUnfollowAccount } from '@/features/follows/useFollowAccount';
import { useTrackAndToast } from '@/features/follows/useTrackAndToast';
import { ModalControllerType, useModal } from '@/features/opt-ins/useModal';

type Props = { accountId: string; isFollowing: boolean; firstName: string };

/** `isFollowing` comes from the cached profile, into which a follow writes itself. */
export function AccountProfileFollow({ accountId, isFollowing, firstName }: Props) {
  const { openModal } = useModal();
  const { track, toast } = useTrackAndToast({
    entityName: firstName,
    eventName: 'Mobile- Follow Account - Account Profile',
  });

  const follow = useFollowAccount({
    onSuccess() {
      track('follow');
      openModal(ModalControllerType.OPT_IN_MODAL, {
        entityDisplayName: firstName,
        location: 'account-profile',
        groupId: accountId,
      });
    },
    onError: (error) => toast('follow', error),
  });
  const unfollow = useUnfollowAccount({
    onSuccess: () => track('unfollow'),
    onError: (error) => toast('unfollow', error),
  });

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
