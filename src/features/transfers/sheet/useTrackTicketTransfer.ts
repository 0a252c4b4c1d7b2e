import { useEffect, useEffectEvent } from 'react';
import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { hasQuestions, type TrackAction } from './step';

/** Counts who opens the sheet, and gives the way to count what they do there. */
export function useTrackTicketTransfer(ticketTransfer: TicketTransfer, clickedOnTicketTransferBanner: boolean) {
  const { trackEvent } = useMixpanel();
  const account = useGetAccount().data?.account;

  const track = (eventName: string, details?: object) =>
    void trackEvent({
      eventName,
      mixpanelEventParams: {
        senderId: ticketTransfer.senderAccountData.accountId,
        entryPoint: clickedOnTicketTransferBanner ? 'Notification Banner' : 'URL',
        accountCreatedDate: account?.createdAt,
        invitedFrom: account?.invitedInformation?.invitedFrom,
        ticketTransferHasQuestions: hasQuestions(ticketTransfer),
        ...details,
      },
    });
  const trackView = useEffectEvent(() => track('Mobile- View Page Ticket Transfer- Ticket Transfer'));
  useEffect(() => {
    if (account) trackView();
  }, [account]);

  const trackAction: TrackAction = (eventName, actionTaken) => track(eventName, { actionTaken });
  return trackAction;
}
