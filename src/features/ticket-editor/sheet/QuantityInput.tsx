/*
 * Draws the field for a ticket's quantity and, while that field has focus, a callout beside it
 * about the waitlist. Typed text goes through useQuantityText, which keeps it for display and
 * turns it into the quantity that onChangeTicket gets. Leaving the field drops the kept text, so
 * the value is derived from the ticket again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormTicket } from '@/domain/tickets/formTicket';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { getWaitlistReleaseHint } from './getWaitlistReleaseHint';
import {
  type TicketInputProps,
  VALUE_COLUMN_WIDTH,
  WaitlistOrganizerFeatureFlag,
  WHOLE_NUMBER_FIELD,
} from './inputParts';
import { useQuantityText } from './useQuantityText';

export function QuantityInput({
  ticket,
  originalTicket,
  onChangeTicket,
}: TicketInputProps & { originalTicket?: FormTicket }) {
  const { quantityAvailable, activeTicketReleasesCount: quantityTaken } = ticket;
  // The callback gets what quantityLeft makes of the typed number and the taken places, not the
  // typed number itself.
  const { value, type, forget } = useQuantityText({ quantityAvailable, quantityTaken }, (quantityAvailable) =>
    onChangeTicket({ quantityAvailable }),
  );
  const [hasFocus, setHasFocus] = useState(false);
  // The hint measures the ticket against the one the editor was opened with. A new ticket has no
  // original, so it gets no hint.
  const hint = hasFocus && getWaitlistReleaseHint(ticket, originalTicket);

  const leave = () => {
    forget();
    setHasFocus(false);
  };

  return (
    <>
      <EventVisualsTextInput
        {...WHOLE_NUMBER_FIELD}
        aria-label="Quantity"
        prefix="Qty"
        placeholder="Unlimited"
        state="active"
        value={value}
        onChangeText={type}
        onFocus={() => setHasFocus(true)}
        onBlur={leave}
        disableBlurOnOutsideTap
        wrapperStyle={styles.field}
      />
      {hint && (
        <WaitlistOrganizerFeatureFlag>
          <View style={styles.place}>
            <View style={styles.callout}>
              <Paragraph role="alert" variants={['xs', 'black']}>
                {hint}
              </Paragraph>
            </View>
            <View style={styles.arrow} />
          </View>
        </WaitlistOrganizerFeatureFlag>
      )}
    </>
  );
}

const ARROW = 10;

/**
 * The callout ends 150 from the right: the value column's 145 and half the arrow's 10. The arrow
 * is a square that sticks out by the other half and is turned by 45 degrees to look like a point.
 * Touches pass through to the inputs that lie below.
 */
const styles = StyleSheet.create({
  field: { width: VALUE_COLUMN_WIDTH },
  place: {
    position: 'absolute',
    top: Spacing.XS,
    left: Spacing.XS,
    right: VALUE_COLUMN_WIDTH + ARROW / 2,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  callout: { maxWidth: 250, padding: Spacing.S, borderRadius: BorderRadius.S, backgroundColor: Colors.primary },
  arrow: {
    position: 'absolute',
    top: Spacing.L,
    right: -ARROW / 2,
    width: ARROW,
    height: ARROW,
    backgroundColor: Colors.primary,
    transform: [{ rotate: '45deg' }],
  },
});
