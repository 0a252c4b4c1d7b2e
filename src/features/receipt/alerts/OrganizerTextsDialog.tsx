import { useEffect, useState } from 'react';
import { EVENT_MESSAGING_AGREEMENT_STRING } from '@/domain/accounts/consentTexts';
import { updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/ui/foundation/overlays/Dialog';
import { Button } from '@/ui/foundation/press/Button';
import type { BuyerView } from '../order/useReceipt';

interface Props {
  eventInfo: BuyerView['eventInfo'];
  /** True while the buyer is in the middle of something else. */
  isHeldBack: boolean;
}

/** Turns on the organizer's texts for a buyer who wants them. A "No" leaves them off. */
export function OrganizerTextsDialog({ eventInfo: { groupId, groupName, groupAvi }, isHeldBack }: Props) {
  const { displaySMSOptIn, isGroupOff, groupOptIns, updateGroupOptIn, createGroupOptIn } = useAccountGroupOptIns({
    groupId,
    location: 'receipt-page',
  });

  const turnOn = () => {
    if (groupOptIns) updateGroupOptIn(updateGroupSmsOptIn({ prev: groupOptIns, value: true }));
    else createGroupOptIn({ groupId, smsOptIn: true });
  };

  return (
    <OptInDialog
      open={displaySMSOptIn && isGroupOff && !isHeldBack}
      delayMsBeforeOpening={2000}
      groupName={groupName}
      groupIcon={groupAvi}
      onSmsClick={turnOn}
    />
  );
}

interface DialogProps {
  open: boolean;
  groupName: string;
  groupIcon?: string;
  onSmsClick: () => void;
  delayMsBeforeOpening: number;
}

/** Offers an organizer's texts, once, when the news of the order has settled. */
function OptInDialog({ open, groupName, groupIcon, onSmsClick, delayMsBeforeOpening }: DialogProps) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), delayMsBeforeOpening);
    return () => clearTimeout(timer);
  }, [delayMsBeforeOpening]);

  const close = () => setIsShown(false);
  const accept = () => {
    onSmsClick();
    close();
  };

  return (
    <Dialog open={isShown && open}>
      <DialogContent hideCloseButton duration={500}>
        <DialogHeader className="flex-row items-center justify-between">
          <DialogTitle className="font-display-medium text-2xl">Stay in the loop</DialogTitle>
          {groupIcon && <AccountAvi aviUri={groupIcon} dimensions={40} />}
        </DialogHeader>
        <DialogDescription className="text-sm">{EVENT_MESSAGING_AGREEMENT_STRING(groupName)}</DialogDescription>
        <DialogFooter>
          <Button variant="outline" onPress={close}>
            No, email me instead
          </Button>
          <Button onPress={accept}>Yes, text me updates →</Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
