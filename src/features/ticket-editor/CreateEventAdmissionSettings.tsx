import { useState } from 'react';
import { type UseFormSetValue, useController, useWatch } from 'react-hook-form';
import { getCurrencySymbol } from '@/domain/money/currencySymbols';
import { transformApiTicketToFormTicket, validateFormTicket } from '@/domain/tickets/formTicket';
import { hasPeriod } from '@/domain/tickets/periods';
import { isRsvpOnly } from '@/domain/tickets/ticketPresets';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import type { EventVisualsControl, EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPressableIcon } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { alert } from '@/platform/dialogs/alert';
import { useCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { CreateEventTickets } from './list/CreateEventTickets';
import { PeriodsRemovedModal, useWithoutPeriods } from './list/PeriodsRemovedModal';
import { RsvpEventBody } from './list/RsvpEventBody';
import { useEditTickets } from './list/useEditTickets';
import { useTicketPrices } from './list/useTicketPrices';
import { TicketEditorModal } from './sheet/TicketEditorModal';
import { applyTicketEdit, findTicketEdit } from './ticketEdits';
import { useEventCurrency } from './useEventCurrency';

interface Props {
  control: EventVisualsControl;
  setValue: UseFormSetValue<EventVisualsFormValues>;
}

/** Without a ticket a new one is made. It goes to the end of the list, or takes the place of `rsvp`. */
type Editor = { ticket: EditorTicket | null; index?: number; rsvp?: EditorTicket };

const NO_TICKETS: EditorTicket[] = [];

/** How guests get in: by the ticket types of a list, or by an RSVP. */
export function CreateEventAdmissionSettings({ control, setValue }: Props) {
  const { field } = useController({ control, name: 'tickets' });
  const [eventId, groupOfForm, startUtc, endUtc, timezone, recurrence] = useWatch({
    control,
    name: ['_id', 'groupId', 'startUtc', 'endUtc', 'timezone', 'recurrence'],
  });
  const route = useCreateEventSearchParams();
  const groupId = groupOfForm ?? route.groupId;
  const currency = useEventCurrency(groupId);
  // Without the organization's currency a price carries no sign: in Berlin nobody may take euros for dollars.
  const currencySymbol = currency ? getCurrencySymbol(currency) : '';

  const tickets = field.value ?? NO_TICKETS;
  const isRsvp = isRsvpOnly(tickets) && !isRestricted(tickets[0]);
  const isMultiSession = !!recurrence;
  const [editor, setEditor] = useState<Editor>();
  const { deleteTicket, duplicateTicket, editTicket } = useEditTickets(tickets, field.onChange);

  const adjustTickets = (next: EditorTicket[]) => setValue('tickets', next);
  const { isPricing } = useTicketPrices({ tickets, eventId, groupId, onPriced: adjustTickets });
  const periods = useWithoutPeriods({ tickets, isMultiSession, onRemoved: adjustTickets });

  const addTicket = () =>
    isRsvp
      ? alertBeforeSwitchingType(() => setEditor({ ticket: null, index: 0, rsvp: tickets[0] }))
      : setEditor({ ticket: null });

  const saveTicket = (saved: EditorTicket, { ticket, index = -1, rsvp }: Editor) => {
    // A newer list may have come while the alert was open, so an RSVP is found by its id.
    const known = ticket ?? rsvp;
    const place = known?.id ? tickets.findIndex(({ id }) => id === known.id) : index;
    if (!ticket) return editTicket(saved, place < 0 ? null : place);
    const opened = validateFormTicket(transformApiTicketToFormTicket(ticket)).saved ?? ticket;
    const edit = findTicketEdit({ ...saved, quantityTaken: ticket.quantityTaken }, [opened]);
    if (tickets[place]) editTicket(applyTicketEdit(tickets[place], edit ?? {}), place);
  };

  return (
    <>
      <EventVisualsSection
        title={isRsvp ? 'RSVP Settings' : 'Tickets'}
        rightComponent={<EventVisualsPressableIcon icon="plus" aria-label="Add a ticket" onPress={addTicket} />}
      >
        {isRsvp ? (
          <RsvpEventBody rsvpTicket={tickets[0]} onChangeTicket={(ticket) => field.onChange([ticket])} />
        ) : (
          <CreateEventTickets
            {...{ tickets, currencySymbol, timezone }}
            isLoading={isPricing}
            openEditor={(ticket, index) => setEditor({ ticket, index })}
            onPressDelete={deleteTicket}
            onPressDuplicate={(index) => setEditor(duplicateTicket(index))}
          />
        )}
      </EventVisualsSection>
      {editor && (
        <TicketEditorModal
          ticket={editor.ticket}
          event={{ eventId, groupId, currency, currencySymbol, isMultiSession, startUtc, endUtc, timezone }}
          onSaveChanges={(saved) => saveTicket(saved, editor)}
          onClose={() => setEditor(undefined)}
        />
      )}
      {periods.wereRemoved && <PeriodsRemovedModal onClose={periods.acknowledge} />}
    </>
  );
}

/** By what the settings of an RSVP don't show. There nobody could find out why guests can't get in, nor change it. */
const isRestricted = (ticket: EditorTicket) =>
  !!(ticket.password || ticket.isHidden || ticket.disabled || hasPeriod(ticket)) || (ticket.purchaseMin ?? 1) > 1;

const alertBeforeSwitchingType = (onSwitch: () => void) =>
  alert(
    'Heads up',
    'Switching to a ticketed event will remove all existing RSVP settings. Are you sure you want to continue?',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Switch', style: 'destructive', onPress: onSwitch },
    ],
  );
