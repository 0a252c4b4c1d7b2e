/*
 * Ties ticket transfer to approval: requiring approval turns transfers off and locks the switch,
 * and the subtitle explains which case holds.
 */
import { useEffect, useEffectEvent } from 'react';

export const TICKET_TRANSFER_SETTING_LABEL = 'Allow Ticket Transfers';

interface Options {
  ticketHasApprovalRequired: boolean;
  onToggleTransfer: (isTransferable: boolean) => void;
}

/** An approved guest can't pass the ticket on to somebody who was never asked. */
export function useTicketTransferSettings({ ticketHasApprovalRequired, onToggleTransfer }: Options) {
  const turnOff = useEffectEvent(() => onToggleTransfer(false));
  useEffect(() => {
    // Runs on mount and whenever approval changes. Lifting approval sends nothing, so transfers
    // stay off until someone turns them on.
    if (ticketHasApprovalRequired) turnOff();
  }, [ticketHasApprovalRequired]);

  const canToggleTransfer = !ticketHasApprovalRequired;
  return {
    canToggleTransfer,
    ticketTransferLabelSubtitle: canToggleTransfer
      ? 'Customers can transfer this ticket to another person after purchasing and it will no longer be valid for the original purchaser'
      : 'Ticket transfers are disabled when approval is required',
    toggleIsTransferable: (isTransferable: boolean) => {
      // Ignores a toggle that arrives while approval is required.
      if (canToggleTransfer) onToggleTransfer(isTransferable);
    },
  };
}
