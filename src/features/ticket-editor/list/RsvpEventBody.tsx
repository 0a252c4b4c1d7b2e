import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MAX_TICKET_QUANTITY, RSVP_TICKET_PRESET } from '@/domain/tickets/ticketPresets';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { ApprovalAndTransferSwitches } from '../options/ApprovalAndTransferSwitches';
import { readWholeNumber, WHOLE_NUMBER_FIELD } from '../sheet/inputParts';

const FIRST_CAPACITY = 100;

interface Props {
  rsvpTicket: EditorTicket;
  onChangeTicket: (ticket: EditorTicket) => void;
}

export function RsvpEventBody({ rsvpTicket, onChangeTicket }: Props) {
  const change = (part: Partial<EditorTicket>) => onChangeTicket({ ...RSVP_TICKET_PRESET, ...rsvpTicket, ...part });
  return (
    <>
      <ApprovalAndTransferSwitches ticket={rsvpTicket} onChangeTicket={change} />
      <Capacity
        capacity={rsvpTicket.quantityAvailable}
        onChange={(quantityAvailable) => change({ quantityAvailable })}
      />
    </>
  );
}

function Capacity({ capacity = MAX_TICKET_QUANTITY, onChange }: { capacity?: number; onChange: (to: number) => void }) {
  // An emptied field means no limit, but it may not vanish under the finger.
  const [isEmptied, setEmptied] = useState(false);
  const [wasSwitched, setSwitched] = useState(false);
  const isLimited = capacity < MAX_TICKET_QUANTITY || isEmptied;

  const toggle = (limits: boolean) => {
    setSwitched(true);
    setEmptied(false);
    onChange(limits ? FIRST_CAPACITY : MAX_TICKET_QUANTITY);
  };
  const type = (text: string) => {
    const typed = readWholeNumber(text);
    setEmptied(typed === undefined);
    onChange(typed ?? MAX_TICKET_QUANTITY);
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
          value={isEmptied ? '' : String(capacity)}
          onChangeText={type}
          onBlur={() => setEmptied(false)}
          wrapperStyle={styles.capacity}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ capacity: { width: 100, borderBottomRightRadius: 12 } });
