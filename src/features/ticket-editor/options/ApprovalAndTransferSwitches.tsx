/*
 * Renders the approval and transfer switches and keeps the two settings consistent. Each switch
 * sends the caller a change with just its own field. When approval becomes required, an effect
 * sends a second change that turns transfers off, and the transfer switch stays locked until
 * approval is lifted.
 */
import { useEffect, useEffectEvent } from 'react';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';

/**
 * Both fields may be absent: approval then counts as off and transfer as on.
 */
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

const TICKET_TRANSFER_SETTING_LABEL = 'Allow Ticket Transfers';

interface Options {
  ticketHasApprovalRequired: boolean;
  onToggleTransfer: (isTransferable: boolean) => void;
}

/** An approved guest can't pass the ticket on to somebody who was never asked. */
function useTicketTransferSettings({ ticketHasApprovalRequired, onToggleTransfer }: Options) {
  // Reads the latest callback, so the effect depends on the approval setting alone.
  const turnOff = useEffectEvent(() => onToggleTransfer(false));
  useEffect(() => {
    // Also runs on mount, so a ticket that opens with approval required has its transfers turned
    // off at once. Lifting approval unlocks the switch but doesn't turn transfers back on.
    if (ticketHasApprovalRequired) turnOff();
  }, [ticketHasApprovalRequired]);

  const canToggleTransfer = !ticketHasApprovalRequired;
  return {
    canToggleTransfer,
    ticketTransferLabelSubtitle: canToggleTransfer
      ? 'Customers can transfer this ticket to another person after purchasing and it will no longer be valid for the original purchaser'
      : 'Ticket transfers are disabled when approval is required',
    toggleIsTransferable: (isTransferable: boolean) => {
      // Keeps the rule even if a toggle arrives while the switch is disabled.
      if (canToggleTransfer) onToggleTransfer(isTransferable);
    },
  };
}
