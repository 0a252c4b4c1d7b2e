/*
 * Shows the recurrence of an event inside the event editor and opens the sheet where it is set.
 * The recurrence itself lives with the parent: the sheet and the Remove button both report through
 * onChangeRecurrence, and the new value comes back as a prop. Only whether the sheet is open is
 * kept here. In "create" mode a trigger row is always present and a summary joins it once there is
 * a recurrence; in "edit" mode the summary stands alone and offers nothing but an extension.
 */
import { ChevronDown, type LucideIcon, Pencil, Plus, Trash } from 'lucide-react-native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { getFormattedRecurrenceDescription } from '@/domain/events/recurrence/description';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { getDefaultStartInitialFocusedTime } from '@/features/event-visuals/EventVisualsCombinedStartEnd';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsInputBorder, useInputStateColor } from '@/features/event-visuals/EventVisualsInputBorder';
import { SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { EDITOR_TEXT } from '@/features/event-visuals/EventVisualsTextInput';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { parseRecurrence } from './recurrence/parseRecurrence';
import { RecurrenceFailure, RecurrenceModal } from './recurrence/RecurrenceModal';
import { EventCount } from './recurrence/RecurrenceSettings';
import type { RecurrenceMode } from './recurrence/useRecurrenceSettings';

interface Props {
  /** "edit" is for a live series, which can only be extended. */
  type: RecurrenceMode;
  /**
   * Null and undefined both mean that the event does not repeat.
   */
  recurrence?: EventRecurrence | null;
  /** Called with null for a single event: a field that is merely absent would never reach the server. */
  onChangeRecurrence: (recurrence: EventRecurrence | null) => void;
  /**
   * The sheet cannot be shown without a start, so opening it proposes one through onChangeStartUtc
   * when this is missing.
   */
  startUtc?: string;
  onChangeStartUtc?: (startUtc: string) => void;
  /**
   * Read only to work out that proposed start; the sheet does not receive it.
   */
  endUtc?: string;
  timezone?: string;
  control?: EventVisualsControl;
}

/** Says whether and how an event repeats, and opens the sheet that changes it. */
export function EventVisualsRecurrence({ onChangeRecurrence, onChangeStartUtc, startUtc, endUtc, ...props }: Props) {
  // What remains in props (type, recurrence, timezone and control) is spread into the sheet. The
  // callbacks and times are taken out above, because the sheet gets them under other names, or not
  // at all.
  const { type, recurrence } = props;
  const [isOpen, setOpen] = useState(false);

  // The keyboard is dismissed first, so that it does not stay up over the sheet.
  const open = () => {
    Keyboard.dismiss();
    // The proposed start goes to the parent, not into local state. The sheet therefore appears
    // only once startUtc has come back as a prop, even though isOpen is already true. A start that
    // is already set is left alone.
    if (!startUtc) onChangeStartUtc?.(getDefaultStartInitialFocusedTime(endUtc, new Date()).toISOString());
    setOpen(true);
  };

  // A live event without a recurrence has nothing to extend, so nothing is drawn.
  if (type === 'edit' && !recurrence) return null;
  // The boundary keeps a summary that throws from taking the editor down with it. Its key is the
  // start date, so changing that date mounts the summary afresh and clears an earlier failure. The
  // action buttons stand outside the boundary and stay usable meanwhile.
  return (
    <View style={[styles.boxes, type === 'edit' && styles.round]}>
      {type === 'create' && <Trigger recurrence={recurrence} onPress={open} />}
      {recurrence && (
        <EventVisualsInputBorder style={styles.summary}>
          <SentryBoundary key={recurrence.startDate} fallback={<RecurrenceFailure />}>
            <Summary recurrence={recurrence} />
          </SentryBoundary>
          <View style={styles.buttons}>
            {type === 'edit' ? (
              <Action icon={Plus} label="Extend Series" onPress={open} />
            ) : (
              <>
                <Action icon={Pencil} label="Edit" onPress={open} />
                <Action icon={Trash} label="Remove" onPress={() => onChangeRecurrence(null)} />
              </>
            )}
          </View>
        </EventVisualsInputBorder>
      )}
      {isOpen && startUtc && (
        <RecurrenceModal {...props} startUtc={startUtc} onClose={() => setOpen(false)} onSubmit={onChangeRecurrence} />
      )}
    </View>
  );
}

/**
 * The row that tells how the event repeats, shown in "create" mode whether or not a recurrence is
 * set.
 */
function Trigger({ recurrence, onPress }: Pick<Props, 'recurrence'> & { onPress: () => void }) {
  const color = useInputStateColor(recurrence ? 'active' : 'inactive');
  // An interval above 1 reads "Custom", because the type alone would mislead: every 2 of a weekly
  // type is not weekly. A missing interval counts as 1 and shows the type itself.
  const value = !recurrence ? 'Never' : (recurrence.every ?? 1) > 1 ? 'Custom' : recurrence.options.type;
  const press = () => {
    haptic('light');
    onPress();
  };
  return (
    <Pressable role="button" aria-label={`Repeats: ${value}`} onPress={press}>
      <EventVisualsInputBorder state="disabled" style={styles.trigger}>
        <Paragraph style={[EDITOR_TEXT, styles.label, { color }]}>Repeats</Paragraph>
        <Paragraph style={[EDITOR_TEXT, { color }]}>{value}</Paragraph>
        <ChevronDown size={20} color={color} />
      </EventVisualsInputBorder>
    </Pressable>
  );
}

/**
 * Puts the recurrence into words with its number of events. It may throw on a recurrence it cannot
 * describe, which is why the caller wraps it in a boundary.
 */
function Summary({ recurrence }: { recurrence: EventRecurrence }) {
  const color = useInputStateColor('active');
  // A start that was moved past the end of the series makes the recurrence invalid.
  const parsed = parseRecurrence(recurrence);
  // The description stays visible next to an error. Errors about the end take precedence, and
  // those about the repetition show only when there are none.
  return (
    <>
      <Paragraph variants={['medium', 'center']} style={{ color }}>
        {`${getFormattedRecurrenceDescription(recurrence)}.`}
      </Paragraph>
      <EventCount recurrence={recurrence} style={{ color }} />
      {parsed.type === 'error' && (
        <Paragraph role="alert" variants={['small', 'center', 'error']}>
          {parsed.endCriteriaErrors ?? parsed.repeatCriteriaErrors}
        </Paragraph>
      )}
    </>
  );
}

/**
 * A small button below the summary. Its variant follows the palette of the event's theme, so that
 * it stands out on light and dark backgrounds alike.
 */
function Action({ icon: Glyph, label, onPress }: { icon: LucideIcon; label: string; onPress: () => void }) {
  const { lightMode } = useEventVisualsContext().palette;
  const color = useInputStateColor('active');
  return (
    <TemporarySmallButton
      variant={lightMode ? 'white' : 'dark'}
      withHaptic
      icon={<Glyph size={15} color={color} />}
      onPress={onPress}
    >
      {label}
    </TemporarySmallButton>
  );
}

/**
 * The gap of 1 separates trigger and summary by a thin line. In "edit" mode the summary is alone,
 * so the container rounds and clips its corners itself.
 */
const styles = StyleSheet.create({
  boxes: { gap: 1 },
  round: { borderRadius: SECTION_RADIUS, overflow: 'hidden' },
  trigger: { gap: Spacing.XS },
  label: { flex: 1 },
  summary: { flexDirection: 'column', gap: Spacing.S },
  buttons: { flexDirection: 'row', gap: Spacing.M },
});
