/*
 * Holds the settings that restrict who can get a ticket: approval, transfer and a password. All of
 * them write to the ticket through `onChangeTicket`, and nothing is stored here. The section
 * starts open when a password or approval is already set.
 */
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import type { TicketInputProps } from '../sheet/inputParts';
import { ApprovalAndTransferSwitches } from './ApprovalAndTransferSwitches';
import { TicketEditorSection } from './TicketEditorSection';

export function TicketPrivacyOptions({ ticket, onChangeTicket }: TicketInputProps) {
  // Tests for undefined, not for emptiness: undefined means no protection, while '' means
  // protection is on and the password still has to be typed. With a truthiness test the field
  // would disappear as soon as its text was deleted.
  const hasPassword = ticket.password !== undefined;

  return (
    <TicketEditorSection title="Ticket Privacy Settings" isExpandedByDefault={hasPassword || !!ticket.approvalRequired}>
      <ApprovalAndTransferSwitches ticket={ticket} onChangeTicket={onChangeTicket} />
      <EventVisualsSwitch
        label="Password Protected Ticket"
        toolTipText="Only customers with the password for this ticket can purchase it"
        value={hasPassword}
        // An empty password keeps the ticket from being saved: everybody could buy it.
        onChange={(on) => onChangeTicket({ password: on ? '' : undefined })}
      />
      {hasPassword && (
        <EventVisualsTextInput
          isRequired
          placeholder="Enter password"
          state="selected"
          value={ticket.password}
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
