import { updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';
import type { BuyerView } from '../order/useReceipt';
import { OptInDialog } from './OptInDialog';

interface Props {
  eventInfo: BuyerView['eventInfo'];
  /** True while the buyer is in the middle of something else. */
  isHeldBack: boolean;
}

/** Saves what a buyer answers to the organizer's texts. */
export function OrganizerTextsDialog({ eventInfo: { groupId, groupName, groupAvi }, isHeldBack }: Props) {
  const { displaySMSOptIn, groupOptIns, updateGroupOptIn, createGroupOptIn } = useAccountGroupOptIns({
    groupId,
    location: 'receipt-page',
  });

  const save = (value: boolean) => {
    if (groupOptIns) updateGroupOptIn(updateGroupSmsOptIn({ prev: groupOptIns, value }));
    else if (value) createGroupOptIn({ groupId, smsOptIn: true });
  };

  return (
    <OptInDialog
      open={displaySMSOptIn && !isHeldBack}
      delayMsBeforeOpening={2000}
      groupName={groupName}
      groupIcon={groupAvi}
      onSmsClick={() => save(true)}
      onEmailClick={() => save(false)}
    />
  );
}
