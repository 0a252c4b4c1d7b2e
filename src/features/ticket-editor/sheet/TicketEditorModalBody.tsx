/*
 * Lays out the main inputs of the ticket editor, from the name down to the description. They share
 * the ticket and onChangeTicket, and each sends up only the properties it changes. The name is
 * drawn straight from the ticket, while the description lives in a form of its own that forwards
 * its values. Errors arrive ready from the parent.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import {
  type FormTicket,
  type FormTicketErrors,
  TICKET_DESCRIPTION_MAXLENGTH,
  TICKET_NAME_MAXLENGTH,
} from '@/domain/tickets/formTicket';
import { EventVisualsMarkdownEditor } from '@/features/event-visuals/EventVisualsMarkdownEditor';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { PriceInputs } from '../price/PriceInputs';
import { ErrorLine, type TicketEvent, type TicketInputProps } from './inputParts';
import { QuantityInput } from './QuantityInput';
import { SalePeriodValidityInput } from './SalePeriodValidityInput';

interface Props extends TicketInputProps {
  originalTicket?: FormTicket;
  event: TicketEvent;
  errors: FormTicketErrors;
  onPricePendingChange: (isPending: boolean) => void;
}

/**
 * What is left in input is the ticket and onChangeTicket. The two sale dates share one error line,
 * where an error of the start hides one of the end.
 */
export const TicketEditorModalBody = ({ originalTicket, event, errors, onPricePendingChange, ...input }: Props) => (
  <EventVisualsSection customContainerStyle={styles.section}>
    <View style={styles.row}>
      <NameInput {...input} />
      <QuantityInput {...input} originalTicket={originalTicket} />
    </View>
    <PriceInputs {...input} event={event} onPendingChange={onPricePendingChange} />
    <SalePeriodValidityInput
      {...input}
      event={event}
      onSaleError={errors.onSaleUtc ?? errors.endSaleUtc}
      validityError={errors.validity}
    />
    <DescriptionInput {...input} />
    <ErrorLine message={errors.description} />
  </EventVisualsSection>
);

/**
 * An absent name is shown as an empty text, which keeps the field controlled. Emptying the field
 * stores an empty text, not undefined.
 */
const NameInput = ({ ticket, onChangeTicket }: TicketInputProps) => (
  <EventVisualsTextInput
    aria-label="Ticket Name"
    placeholder="Ticket Name *"
    state="active"
    value={ticket.name ?? ''}
    maxLength={TICKET_NAME_MAXLENGTH}
    onChangeText={(name) => onChangeTicket({ name })}
    disableBlurOnOutsideTap
    wrapperStyle={styles.name}
  />
);

/**
 * The maximum length is fixed at the first render. A description that starts out longer than the
 * limit keeps its starting length as the maximum, even after it has been shortened.
 */
function DescriptionInput({ ticket, onChangeTicket }: TicketInputProps) {
  // The markdown editor works on a form's control, not on a value and a callback. The ticket only
  // gives the first text; later changes flow from this form to the ticket and not back.
  const { control, subscribe } = useForm({ defaultValues: { description: ticket.description } });
  // Android cuts a text that is longer than its field may hold, also one that nobody has touched.
  const [maxLength] = useState(() => Math.max(TICKET_DESCRIPTION_MAXLENGTH, ticket.description?.length ?? 0));
  // Calls the newest onChangeTicket without being a dependency, so the effect needn't subscribe
  // again at each render.
  const write = useEffectEvent(onChangeTicket);
  // The function that subscribe returns ends the subscription, and serves as the effect's cleanup.
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => write({ ...values }) }),
    [subscribe],
  );
  return (
    <EventVisualsMarkdownEditor
      control={control}
      name="description"
      placeholder="Add a description for your ticket"
      maxLength={maxLength}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 0 },
  // The row lies over those that follow, because the quantity's hint hangs down over them.
  row: { flexDirection: 'row', gap: 1, zIndex: 1 },
  name: { flex: 1 },
});
