/*
 * Edits how many tickets one purchase may hold, whether they sell in bundles, and whether the
 * ticket is hidden or disabled. The ticket stays with the caller: every edit goes up as a partial
 * change and returns as a prop. Only the open state of the limit fields and the wish to focus them
 * are kept here. The bundle switch depends on the minimum, so it comes and goes as that number is
 * typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readWholeNumber } from '@/domain/money/typedNumbers';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ErrorLine, type TicketInputProps, WHOLE_NUMBER_FIELD } from '../sheet/inputParts';
import { TicketEditorSection } from './TicketEditorSection';

export function TicketOptions({
  ticket,
  onChangeTicket,
  purchaseMinError,
}: TicketInputProps & { purchaseMinError?: string }) {
  // A missing limit reads as 0, which stands for no limit in the checks below.
  const { purchaseMin = 0, purchaseLimit = 0, sellInMultiples, isHidden, disabled } = ticket;
  // Taken from the ticket once and then kept apart from the numbers. Derived from them each time,
  // the fields would vanish as soon as both were emptied.
  const [isLimited, setLimited] = useState(purchaseMin > 0 || purchaseLimit > 0);
  // Moves the focus to the minimum after the switch was used, not when a ticket with limits is
  // opened.
  const [wasSwitched, setSwitched] = useState(false);

  const toggleLimits = (on: boolean) => {
    setLimited(on);
    setSwitched(true);
    // Switching on writes real limits of 1 and 10, not just placeholders; switching off clears
    // both. A minimum of 1 doesn't bring up the bundle switch yet, a minimum of 2 does.
    onChangeTicket({ purchaseMin: on ? 1 : undefined, purchaseLimit: on ? 10 : undefined });
  };

  return (
    <TicketEditorSection title="Ticket Options" isExpandedByDefault={isLimited || !!isHidden || !!disabled}>
      <EventVisualsSwitch
        label="Limit Purchase Qty"
        toolTipText="Enabling this will allow you to set a minimum and maximum purchase limit for this ticket."
        value={isLimited}
        onChange={toggleLimits}
      />
      {isLimited && (
        <View style={styles.row}>
          <LimitInput
            prefix="Min"
            placeholder="1"
            autoFocus={wasSwitched}
            limit={purchaseMin}
            onChange={(purchaseMin) => onChangeTicket({ purchaseMin })}
          />
          <LimitInput
            prefix="Max"
            placeholder="10"
            limit={purchaseLimit}
            onChange={(purchaseLimit) => onChangeTicket({ purchaseLimit })}
          />
        </View>
      )}
      <ErrorLine message={purchaseMinError} />
      {purchaseMin > 1 && (
        <EventVisualsSwitch
          label={`Sell in bundles of ${purchaseMin}`}
          toolTipText={`Customers must buy tickets in groups of ${purchaseMin}`}
          value={sellInMultiples}
          onChange={(sellInMultiples) => onChangeTicket({ sellInMultiples })}
        />
      )}
      <EventVisualsSwitch
        label="Hide ticket"
        toolTipText="Customers will not see this ticket option."
        value={isHidden}
        onChange={(isHidden) => onChangeTicket({ isHidden })}
      />
      <EventVisualsSwitch
        label="Disable ticket"
        toolTipText="Customers can see this ticket option but cannot purchase it."
        value={disabled}
        onChange={(disabled) => onChangeTicket({ disabled })}
      />
    </TicketEditorSection>
  );
}

interface LimitProps {
  prefix: string;
  placeholder: string;
  autoFocus?: boolean;
  limit: number;
  /**
   * May be called without a number, which leaves the ticket with no such limit.
   */
  onChange: (limit?: number) => void;
}

/**
 * Shows 12 as '12' but 0 as an empty field, so the placeholder appears instead of a zero that
 * would have to be deleted first.
 */
const LimitInput = ({ limit, onChange, ...field }: LimitProps) => (
  <EventVisualsTextInput
    {...WHOLE_NUMBER_FIELD}
    {...field}
    aria-label={field.prefix}
    state="selected"
    placeholderTextColor={Colors.backgroundLight}
    value={limit ? String(limit) : ''}
    onChangeText={(text) => onChange(readWholeNumber(text))}
    disableBlurOnOutsideTap
    wrapperStyle={styles.half}
  />
);

/**
 * The two fields share the row equally.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 1 }, half: { flex: 1 } });
