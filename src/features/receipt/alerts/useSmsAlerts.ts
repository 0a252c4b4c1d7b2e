import { useState } from 'react';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { BuyerView } from '../order/useReceipt';

/** Texts from the organizer and from the platform, turned on by one answer. */
export function useSmsAlerts({ groupId, groupName, eventHasPublicSharecutOffer }: BuyerView['eventInfo']) {
  const [isAsking, setIsAsking] = useState(false);
  const [isOptedIn, setIsOptedIn] = useState(false);
  const { trackEvent } = useMixpanel();
  const { run } = useOneAtATime();
  const optIns = useAccountGroupOptIns({ groupId, location: 'receipt-page' });
  const { groupOptIns, vexoOptIns } = optIns;

  const turnOn = async () => {
    if (groupOptIns) await optIns.updateGroupOptInAsync(updateGroupSmsOptIn({ prev: groupOptIns, value: true }));
    else await optIns.createGroupOptInAsync({ groupId, smsOptIn: true });
    if (!vexoOptIns) return;
    await optIns.updateAccountOptInsAsync(updateAccountSmsOptInPreferences({ prev: vexoOptIns, value: true }));
    setIsOptedIn(true);
  };

  const answer = async (value: boolean) => {
    try {
      if (value) await turnOn();
    } catch {
      return; // a toast has told; the question stays open
    }
    void trackEvent({
      eventName: 'Mobile- Enable Notifications Confirm',
      mixpanelEventParams: { location: 'Receipt Page', value, sharecutEnabled: eventHasPublicSharecutOffer },
    });
    setIsAsking(false);
  };

  return {
    isOffered: optIns.displaySMSOptIn || isOptedIn,
    isOptedIn,
    isAsking,
    ask: () => setIsAsking(true),
    stopAsking: () => setIsAsking(false),
    handleAllowSmsAlerts: (value: boolean) => void run(() => answer(value)),
    agreement: optIns.checkoutAgreementString(groupName),
  };
}
