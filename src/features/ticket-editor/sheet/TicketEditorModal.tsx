/*
 * Edits one ticket as a single form value inside a modal. The inputs send partial changes up,
 * these are merged into the form, and the form's new value flows back down to the inputs.
 * Validation runs on each new value: its result decides whether Done can be pressed and what is
 * saved, and its errors go to the inputs they belong to. A price that is still pending also holds
 * Done back.
 */
import { useState } from 'react';
import { type Control, useController, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT } from '@/domain/events/eventDefaults';
import {
  type FormTicket,
  type SavedTicket,
  transformApiTicketToFormTicket,
  validateFormTicket,
} from '@/domain/tickets/formTicket';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { EventVisualsPaletteOverrideProvider } from '@/features/event-visuals/EventVisualsContext';
import { useSetsTimes } from '@/features/event-visuals/timesBeingSet';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { HandleKeyboardEventsWrapper } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TicketAvailabilityOptions } from '../options/TicketAvailabilityOptions';
import { TicketOptions } from '../options/TicketOptions';
import { TicketPrivacyOptions } from '../options/TicketPrivacyOptions';
import type { TicketEvent } from './inputParts';
import { TicketEditorModalBody } from './TicketEditorModalBody';

interface Props {
  /** The ticket to change, which is read once; null for a new one. */
  ticket: EditorTicket | null;
  event: TicketEvent;
  onSaveChanges: (ticket: SavedTicket) => void;
  onClose: () => void;
}

/**
 * The whole ticket is one field, so a single onChange can alter several of its properties
 * together.
 */
type Values = { formTicket: FormTicket };

/**
 * With a price of 0, usePriceInputs starts out as free. The default channels are copied, so the
 * form doesn't share its array with the constant.
 */
const NEW_TICKET: FormTicket = { price: 0, availableForSaleVia: [...TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT] };

/** Makes or changes one ticket type. Open for as long as it is drawn. */
export function TicketEditorModal({ ticket, event, onSaveChanges, onClose }: Props) {
  useSetsTimes();
  // Converted once and then kept. It gives the form its starting value and stays the measure for
  // the waitlist hint, so it must not follow later changes.
  const [original] = useState(() => (ticket ? transformApiTicketToFormTicket(ticket) : undefined));
  const { control, getValues } = useForm<Values>({ defaultValues: { formTicket: original ?? NEW_TICKET } });
  const { field } = useController({ control, name: 'formTicket' });
  // Set from below by the price inputs. The ticket may be valid and yet hold another price than
  // the fields show, which validation can't notice.
  const [isPricePending, setPricePending] = useState(false);
  const { saved } = validateFormTicket(field.value);

  // A change is laid over getValues and not over field.value, which is as old as the last render.
  // If one input sends a quantity and another a price before the next render, the second merge
  // still contains the first. A key that is present with undefined overwrites the old value.
  return (
    <Modal
      isOpen
      onClose={onClose}
      header={ticket ? 'Edit ticket' : 'Create a new ticket'}
      onDone={() => saved && onSaveChanges(saved)}
      onDoneDisabled={!saved || isPricePending}
      snapPoints={['90%']}
      stackBehavior="push"
      enablePanDownToClose
      dismissOnTapOutside
      noPadding
    >
      <EventVisualsPaletteOverrideProvider accentColor={Colors.white}>
        <TicketInputs
          {...{ control, event }}
          originalTicket={original}
          onChangeTicket={(change) => field.onChange({ ...getValues('formTicket'), ...change })}
          onPricePendingChange={setPricePending}
        />
      </EventVisualsPaletteOverrideProvider>
    </Modal>
  );
}

interface InputsProps {
  control: Control<Values>;
  event: TicketEvent;
  originalTicket?: FormTicket;
  onChangeTicket: (change: Partial<FormTicket>) => void;
  onPricePendingChange: (isPending: boolean) => void;
}

// Props reach a sheet's content a moment late, and a text field would lose its caret. So this watches the form itself.
function TicketInputs({ control, onChangeTicket, ...body }: InputsProps) {
  const ticket = useWatch({ control, name: 'formTicket' });
  // Validated here a second time, so that the errors match the watched ticket and needn't arrive
  // as props.
  const { errors } = validateFormTicket(ticket);
  const input = { ticket, onChangeTicket };
  return (
    <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <HandleKeyboardEventsWrapper>
        <TicketEditorModalBody {...input} {...body} errors={errors} />
        <TicketOptions {...input} purchaseMinError={errors.purchaseMin} />
        <TicketPrivacyOptions {...input} />
        <TicketAvailabilityOptions {...input} channelsError={errors.availableForSaleVia} />
      </HandleKeyboardEventsWrapper>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 1, paddingTop: 0, paddingBottom: 4 * Spacing.XXL } });
