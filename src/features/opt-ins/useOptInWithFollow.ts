import { updateGroupSmsOptIn } from './optInRecords';
import { useAccountGroupOptIns } from './useAccountGroupOptIns';
import { ModalControllerType, type OptInModalProps, useModal } from './useModal';

/** Who follows an organization is offered its texts; who unfollows it gets no more of them. */
export function useOptInWithFollow(prompt: OptInModalProps) {
  const { openModal } = useModal();
  const { groupOptIns, isKnown, refetchGroupOptIns, updateGroupOptIn } = useAccountGroupOptIns(prompt);
  return {
    onFollow: () => openModal(ModalControllerType.OPT_IN_MODAL, prompt),
    async onUnfollow() {
      // A lost read must not count as "no texts": they would go on after the unfollow.
      const records = isKnown ? [groupOptIns] : (await refetchGroupOptIns()).data?.data;
      const prev = records?.find((record) => record?.optInType === 'group-sms');
      if (prev) updateGroupOptIn(updateGroupSmsOptIn({ prev, value: false }));
    },
  };
}
