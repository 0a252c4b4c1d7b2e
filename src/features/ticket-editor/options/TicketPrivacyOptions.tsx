import { useState } from 'react';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import type { TicketInputProps } from '../sheet/inputParts';
import { ApprovalAndTransferSwitches } from './ApprovalAndTransferSwitches';
import { TicketEditorSection } from './TicketEditorSection';

export function TicketPrivacyOptions({ ticket, onChangeTicket }: TicketInputProps) {
  const [hasPassword, setHasPassword] = useState(!!ticket.password);

  const togglePassword = (on: boolean) => {
    setHasPassword(on);
    if (!on) onChangeTicket({ password: undefined });
  };

  return (
    <TicketEditorSection title="Ticket Privacy Settings" isExpandedByDefault={hasPassword || !!ticket.approvalRequired}>
      <ApprovalAndTransferSwitches ticket={ticket} onChangeTicket={onChangeTicket} />
      <EventVisualsSwitch
        label="Password Protected Ticket"
        toolTipText="Only customers with the password for this ticket can purchase it"
        value={hasPassword}
        onChange={togglePassword}
      />
      {hasPassword && (
        <EventVisualsTextInput
          placeholder="Enter password"
          state="selected"
          value={ticket.password ?? ''}
          onChangeText={(password) => onChangeTicket({ password })}
          keyboardType="visible-password"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={!ticket.password}
          disableBlurOnOutsideTap
        />
      )}
    </TicketEditorSection>
  );
}
