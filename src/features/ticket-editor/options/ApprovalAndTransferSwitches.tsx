import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { TICKET_TRANSFER_SETTING_LABEL, useTicketTransferSettings } from './useTicketTransferSettings';

type Settings = { approvalRequired?: boolean; isTransferable?: boolean };

export function ApprovalAndTransferSwitches({
  ticket: { approvalRequired = false, isTransferable = true },
  onChangeTicket,
}: {
  ticket: Settings;
  onChangeTicket: (change: Settings) => void;
}) {
  const { canToggleTransfer, ticketTransferLabelSubtitle, toggleIsTransferable } = useTicketTransferSettings({
    ticketHasApprovalRequired: approvalRequired,
    onToggleTransfer: (isTransferable) => onChangeTicket({ isTransferable }),
  });
  return (
    <>
      <EventVisualsSwitch
        label="Require Approval"
        toolTipText="Enable this setting to require you to approve the guests attempting to attend the event"
        value={approvalRequired}
        onChange={(approvalRequired) => onChangeTicket({ approvalRequired })}
      />
      <EventVisualsSwitch
        label={TICKET_TRANSFER_SETTING_LABEL}
        toolTipText={ticketTransferLabelSubtitle}
        value={isTransferable}
        disabled={!canToggleTransfer}
        onChange={toggleIsTransferable}
      />
    </>
  );
}
