import { useState } from 'react';
import { offerExpiryOf, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useWaitlistBottomSheet } from '@/features/waitlist/useWaitlistBottomSheet';
import { WaitlistEntryWaitingViewBottomSheetContent } from '@/features/waitlist/WaitlistEntryWaitingViewBottomSheetContent';
import { useNavigateToEvent } from '@/shell/navigation/go/event';

/** An offer is taken up at the event's page; a place in the queue is looked after here. */
export function useWaitlistSheet() {
  const [entry, setEntry] = useState<WaitlistEntry>();
  const navigateToEvent = useNavigateToEvent();
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useWaitlistBottomSheet({
    onClose: () => setEntry(undefined),
  });

  function open(pressed: WaitlistEntry) {
    if (offerExpiryOf(pressed)) {
      navigateToEvent({ url: pressed.contextInfo.eventUrl, waitlistEntryId: pressed.uniqueId });
    } else {
      setEntry(pressed);
      openBottomSheet();
    }
  }

  const element = (
    <BottomSheet>
      <WaitlistEntryWaitingViewBottomSheetContent
        waitlistEntry={entry}
        dismissBottomSheet={dismissBottomSheet}
        onUpdateWaitlistEntry={dismissBottomSheet}
        onLeaveWaitlist={dismissBottomSheet}
      />
    </BottomSheet>
  );
  return { open, element };
}
