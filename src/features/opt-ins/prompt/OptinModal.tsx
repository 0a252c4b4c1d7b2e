import { useEffect, useEffectEvent } from 'react';
import { useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from '../optInRecords';
import { useAccountGroupOptIns } from '../useAccountGroupOptIns';
import type { OptInModalProps } from '../useModal';
import { OptinPopUpBottomSheet } from './OptinPopUpBottomSheet';

const DELAY_MS = 1000;

/** Offers texts to somebody who has just followed, if there is anything left to turn on. */
export function OptinModal({
  entityDisplayName,
  location,
  groupId,
  onClose,
}: OptInModalProps & { onClose: () => void }) {
  const { ref, open } = useBottomSheet();
  const optIns = useAccountGroupOptIns({ groupId, location });
  const { groupOptIns, vexoOptIns, isLoading, displaySMSOptIn } = optIns;

  // The server may write the record of a new follower a moment later, so a missing one is asked for again.
  const hasRecord = !!groupOptIns;
  const lookAgain = useEffectEvent(() => void optIns.refetchGroupOptIns());
  useEffect(() => {
    if (hasRecord) return;
    const timer = setTimeout(() => lookAgain(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasRecord]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isLoading) return;
    if (!displaySMSOptIn) return close();
    const timer = setTimeout(open, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLoading, displaySMSOptIn, open]);

  const optIn = () => {
    if (vexoOptIns) optIns.updateAccountOptIns(updateAccountSmsOptInPreferences({ prev: vexoOptIns, value: true }));
    if (groupOptIns) optIns.updateGroupOptIn(updateGroupSmsOptIn({ prev: groupOptIns, value: true }));
    else optIns.createGroupOptIn({ groupId, smsOptIn: true });
    onClose();
  };

  return (
    <OptinPopUpBottomSheet
      ref={ref}
      entityDisplayName={entityDisplayName}
      checkoutAgreementString={optIns.checkoutAgreementString(entityDisplayName)}
      onOptIn={optIn}
      onClose={onClose}
    />
  );
}
