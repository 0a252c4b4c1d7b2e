import { updateGroupSmsOptIn } from './optInRecords';
import { useAccountGroupOptIns } from './useAccountGroupOptIns';
import { ModalControllerType, type OptInModalProps, useModal } from './useModal';

/** Who follows an organization is offered its texts; who unfollows it gets no more of them. */
export function useOptInWithFollow(prompt: OptInModalProps) {
  const { openModal } = useModal();
  const { groupOptIns, updateGroupOptIn } = useAccountGroupOptIns(prompt);
  return {
    onFollow: () => openModal(ModalControllerType.OPT_IN_MODAL, prompt),
    onUnfollow: () => {
      if (groupOptIns) updateGroupOptIn(updateGroupSmsOptIn({ prev: groupOptIns, value: false }));
    },
  };
}
