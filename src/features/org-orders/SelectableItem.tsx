/*
 * Draws one ticket as a checkbox row: name, state tag, an optional note on a transfer, a line
 * about times, and a round mark. Everything follows from the item's scanningState together with
 * isSelected; the row keeps no selection itself and reports presses through toggleTicket. The
 * state decides color, dimming and whether the row can be pressed, and getSubtitle words the
 * times.
 */
import { Check } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { getAbbreviatedDateTimeString } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';
import { useNow } from '@/platform/device/useNow';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';
import {
  getScanningStateColor,
  getTextFromTicketState,
  SCANNING_STATE_LOOKS,
  type TicketScanningState,
} from './getScanningState';
import type { OrderItem } from './useGetOrderAndAccountData';

/** Without `eventTimezone` its times are those of the device. */
export type DisplayItem = OrderItem & { scanningState: TicketScanningState; eventTimezone?: string };

/**
 * The parent owns the selection: a press only calls toggleTicket, and the mark changes once
 * isSelected or the item's state does.
 */
interface Props {
  item: DisplayItem;
  isSelected: boolean;
  /** Absent for who may see the ticket, but not check it in. */
  toggleTicket?: (item: DisplayItem) => void;
  /** Lets a ticket that is checked in be pressed too. */
  overrideDisabledStates?: boolean;
  mixpanelParams?: MixpanelEvent;
}

/** One ticket of an order, with what the door has to know about it. */
export function SelectableItem({
  item,
  isSelected,
  toggleTicket,
  overrideDisabledStates = false,
  mixpanelParams,
}: Props) {
  const state = item.scanningState;
  const stateColor = getScanningStateColor(state);
  // A ticket that was just scanned shows as checked even when it is not selected.
  const isMarked = isSelected || state === 'recentlyScanned';
  // The border keeps its width and only turns transparent, so marking a row does not shift its
  // content.
  const selectionColor = isMarked ? stateColor : Colors.opacityZero;
  // Dimmed is not the same as disabled: an expired ticket looks faded until it is selected, yet it
  // can be pressed. A scanned one is both faded and disabled, unless overrideDisabledStates is
  // set.
  const isDimmed = !overrideDisabledStates && (state === 'scanned' || (state === 'expired' && !isSelected));
  const subtitle = getSubtitle(item, useNow());

  return (
    <PressableScaled
      role="checkbox"
      aria-checked={isMarked}
      withHaptic
      mixpanelParams={mixpanelParams}
      disabled={!toggleTicket || (state === 'scanned' && !overrideDisabledStates)}
      onPress={() => toggleTicket?.(item)}
    >
      <View collapsable={false} style={[styles.row, { borderColor: selectionColor }, isDimmed && styles.dimmed]}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <Paragraph variants={['medium', 'bold']} numberOfLines={1} style={styles.name}>
              {item.name}
            </Paragraph>
            <TicketStateTag state={state} />
          </View>
          {item.isBeingSent && !item.scanned && (
            <Paragraph variants={['small', 'greyLight']}>Sent to a friend, not accepted yet</Paragraph>
          )}
          {subtitle && <Paragraph variants={['small', 'greyLight']}>{subtitle}</Paragraph>}
        </View>
        {(toggleTicket || isMarked) && (
          <View style={[styles.mark, { borderColor: stateColor, backgroundColor: selectionColor }]}>
            {isMarked && <Check size={normalize(16)} strokeWidth={3} color={Colors.black} />}
          </View>
        )}
      </View>
    </PressableScaled>
  );
}

// The flag stands after the spread, so it wins over any value in props.
SelectableItem.OverridingDisableStates = function OverridingDisableStates(props: Props) {
  return <SelectableItem {...props} overrideDisabledStates />;
};

/**
 * Color and wording both come from the state, so a new state needs an entry in
 * SCANNING_STATE_LOOKS and a text of its own.
 */
const TicketStateTag = ({ state }: { state: TicketScanningState }) => (
  <Paragraph variants={[SCANNING_STATE_LOOKS[state].tag, 'uppercase', 'xs']}>{getTextFromTicketState(state)}</Paragraph>
);

/**
 * The first case that fits wins, so a scan time hides the validity period. With only validFrom the
 * line reads "Valid beginning …", with only validTo "Validity ended …", and with neither there is
 * no line.
 */
function getSubtitle({ scanningState, scannedAt, validFrom, validTo, eventTimezone }: DisplayItem, now: Date) {
  // The instant is moved into the event's zone first; then each en dash in the formatted text
  // becomes "at", so that it reads as part of a sentence.
  const time = (instant: string) =>
    getAbbreviatedDateTimeString(dateInZone(instant, eventTimezone), now).replaceAll('–', 'at');
  // Comes before the scannedAt check, because a ticket scanned just now may have that time too and
  // should show no line.
  if (scanningState === 'recentlyScanned') return undefined;
  if (scannedAt) return `Scanned ${time(scannedAt)}`;
  if (validFrom && validTo) return `Valid from ${time(validFrom)} until ${time(validTo)}`;
  if (validFrom) return `Valid beginning ${time(validFrom)}`;
  return validTo ? `Validity ended ${time(validTo)}` : undefined;
}

/**
 * The mark's radius is half of this, which makes it a circle.
 */
const MARK = normalize(26);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    minHeight: 56,
    paddingHorizontal: Spacing.XL,
    paddingVertical: Spacing.L,
    borderWidth: 1,
    borderRadius: BorderRadius.M,
    backgroundColor: GlobalColors.item,
  },
  dimmed: { opacity: 0.5 },
  texts: { flex: 1, gap: Spacing.XS },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.M, rowGap: Spacing.XXS },
  name: { maxWidth: '100%' },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: MARK / 2,
  },
});
