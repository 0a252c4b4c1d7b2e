/*
 * Lets the organizer make a ticket free or type its price in either of two amounts. The typing,
 * the calculation and the resulting ticket changes are left to `usePriceInputs`; this component
 * connects its results to the inputs and passes the pending state on to the caller. A free ticket
 * shows a short text in place of the amounts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  FREE_TICKET_DESCRIPTION_TEXT,
  FREE_TICKET_LABEL,
  FREE_TICKET_TOOLTIP_TEXT,
  GROSS_PRICE_DESCRIPTION_TEXT,
  GROSS_PRICE_INPUT_LABEL,
  TOTAL_PRICE_DESCRIPTION_TEXT,
  TOTAL_PRICE_INPUT_LABEL,
} from '@/domain/events/organizerTexts';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventVisualsInfoDisplay } from '../options/EventVisualsInfoDisplay';
import { ErrorLine, type TicketEvent, type TicketInputProps, VALUE_COLUMN_WIDTH } from '../sheet/inputParts';
import { usePriceInputs } from './usePriceInputs';

interface Props extends TicketInputProps {
  event: TicketEvent;
  /** Told whether a price is pending. Saved then, the ticket would sell at another price than the one shown. */
  onPendingChange: (isPending: boolean) => void;
}

/**
 * `kind` ties a row to the hook: it picks the text from `fields` and tells `type` and `leave`
 * which amount is meant. The order here is the order on screen.
 */
const AMOUNTS = [
  { kind: 'grossPrice', label: GROSS_PRICE_INPUT_LABEL, explanation: GROSS_PRICE_DESCRIPTION_TEXT },
  { kind: 'totalPrice', label: TOTAL_PRICE_INPUT_LABEL, explanation: TOTAL_PRICE_DESCRIPTION_TEXT },
] as const;

/**
 * `input` is whatever remains of the props, the ticket and its change callback among them, and
 * goes to the hook as it is.
 */
export function PriceInputs({ event, onPendingChange, ...input }: Props) {
  // While `isCalculating` holds, both inputs are disabled, not just the one typed in. `problem` is
  // shown only for a ticket that isn't free.
  const { isFree, toggleFree, fields, type, leave, problem, isCalculating, isPending } = usePriceInputs(input, event);
  // Reports after rendering, the first time included, so the caller needn't assume a starting
  // value. A callback with a new identity is told again, so a stable one saves needless calls.
  useEffect(() => onPendingChange(isPending), [isPending, onPendingChange]);

  return (
    <>
      <EventVisualsSwitch
        label={FREE_TICKET_LABEL}
        toolTipText={FREE_TICKET_TOOLTIP_TEXT}
        value={isFree}
        onChange={toggleFree}
      />
      {isFree ? (
        <EventVisualsInputBorder>
          <Paragraph variants={['small', 'grey']}>{FREE_TICKET_DESCRIPTION_TEXT}</Paragraph>
        </EventVisualsInputBorder>
      ) : (
        AMOUNTS.map(({ kind, label, explanation }) => (
          <View key={kind} style={styles.row}>
            <EventVisualsInfoDisplay
              label={label}
              labelVariants="label"
              toolTipText={explanation}
              wrapperStyle={styles.label}
            />
            <EventVisualsTextInput
              nativeID={kind}
              placeholder={label}
              state={isCalculating ? 'disabled' : 'active'}
              value={fields[kind].text}
              onChangeText={(text) => type(kind, text)}
              onBlur={() => leave(kind)}
              leftIcon={() => <Paragraph variants={['small', 'bold']}>{event.currencySymbol}</Paragraph>}
              keyboardType="decimal-pad"
              returnKeyType="done"
              maxLength={10}
              disableBlurOnOutsideTap
              wrapperStyle={styles.amount}
            />
          </View>
        ))
      )}
      {!isFree && <ErrorLine message={problem} />}
    </>
  );
}

/**
 * The amount has a fixed width and the label takes the rest, so the two inputs line up below each
 * other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1 },
  label: { flex: 1 },
  amount: { width: VALUE_COLUMN_WIDTH },
});
