/*
 * Shows the settings of an event that has a single RSVP ticket: approval, transfer and an optional
 * guest limit. Each control reports only the fields it changes, and `change` merges them into a
 * whole ticket for the caller. No limit is stored as the maximum quantity, so the capacity switch
 * gets its position from the number and not from a field of its own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { quantityLeft } from '@/domain/tickets/ticketChanges';
import { MAX_TICKET_QUANTITY, RSVP_TICKET_PRESET } from '@/domain/tickets/ticketPresets';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { ApprovalAndTransferSwitches } from '../options/ApprovalAndTransferSwitches';
import { WHOLE_NUMBER_FIELD } from '../sheet/inputParts';
import { useQuantityText } from '../sheet/useQuantityText';

const FIRST_CAPACITY = 100;

interface Props {
  rsvpTicket: EditorTicket;
  onChangeTicket: (ticket: EditorTicket) => void;
}

export function RsvpEventBody({ rsvpTicket, onChangeTicket }: Props) {
  // The order of the spreads matters: the preset fills what the ticket lacks, the ticket's own
  // values override the preset, and the changed part wins over both.
  const change = (part: Partial<EditorTicket>) => onChangeTicket({ ...RSVP_TICKET_PRESET, ...rsvpTicket, ...part });
  return (
    <>
      <ApprovalAndTransferSwitches ticket={rsvpTicket} onChangeTicket={change} />
      <Capacity rsvpTicket={rsvpTicket} onChange={(quantityAvailable) => change({ quantityAvailable })} />
    </>
  );
}

type CapacityProps = Pick<Props, 'rsvpTicket'> & { onChange: (quantityAvailable: number) => void };

function Capacity({ rsvpTicket, onChange }: CapacityProps) {
  // A ticket without a quantity counts as one at the maximum, so the switch shows off for it.
  const { quantityAvailable = MAX_TICKET_QUANTITY, quantityTaken } = rsvpTicket;
  const { value, isTyping, type, forget } = useQuantityText(rsvpTicket, onChange);
  // Lets the field take the focus when the switch brought it up, but not when the screen opens
  // with a limit already set.
  const [wasSwitched, setSwitched] = useState(false);
  // An emptied field means no limit, but it may not vanish under the finger.
  const isLimited = quantityAvailable < MAX_TICKET_QUANTITY || isTyping;

  const toggle = (limits: boolean) => {
    setSwitched(true);
    // `isLimited` also holds while `isTyping`, so unfinished typing has to end here or the field
    // could stay open after switching off.
    forget();
    // Switching on starts at 100, switching off passes no quantity. Both go through `quantityLeft`
    // together with the number already taken.
    onChange(quantityLeft({ quantityAvailable: limits ? FIRST_CAPACITY : undefined }, quantityTaken));
  };

  return (
    <>
      <EventVisualsSwitch
        label="Limit event capacity"
        toolTipText="Limit the number of guests who can RSVP to this event. Leave blank for unlimited RSVPs."
        value={isLimited}
        onChange={toggle}
      />
      {isLimited && (
        <EventVisualsTextInput
          {...WHOLE_NUMBER_FIELD}
          aria-label="Capacity"
          state="active"
          autoFocus={wasSwitched}
          value={value}
          onChangeText={type}
          onBlur={forget}
          wrapperStyle={styles.capacity}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ capacity: { width: 100, borderBottomRightRadius: 12 } });
