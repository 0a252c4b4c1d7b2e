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

interface DialogProps {
  open: boolean;
  groupName: string;
  groupIcon?: string;
  onSmsClick: () => void;
  onEmailClick: () => void;
  delayMsBeforeOpening: number;
}

/** Offers an organizer's texts, once, when the news of the order has settled. */
function OptInDialog({ open, groupName, groupIcon, onSmsClick, onEmailClick, delayMsBeforeOpening }: DialogProps) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), delayMsBeforeOpening);
    return () => clearTimeout(timer);
  }, [delayMsBeforeOpening]);

  const answer = (choose: () => void) => {
    choose();
    setIsShown(false);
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
          <Button variant="outline" onPress={() => answer(onEmailClick)}>
            No, email me instead
          </Button>
          <Button onPress={() => answer(onSmsClick)}>Yes, text me updates →</Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
