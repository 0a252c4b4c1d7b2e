import { addHours, startOfHour } from 'date-fns';
import { useEffect, useEffectEvent } from 'react';
import { useController, useFormState, useWatch } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNow } from '@/platform/device/useNow';
import { Paragraph, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsDateTimeInput } from './EventVisualsDateTimeInput';
import type { EventVisualsControl, EventVisualsFormValues } from './EventVisualsFormValues';
import { EventVisualsPressableEye } from './EventVisualsPressableIcon';

const WRONG_ORDER = 'End date must be after start date';

type Times = Pick<EventVisualsFormValues, 'startUtc' | 'endUtc'>;

const validate = (_: unknown, { startUtc, endUtc }: EventVisualsFormValues) =>
  !startUtc || !endUtc || Date.parse(startUtc) < Date.parse(endUtc) || WRONG_ORDER;

/**
 * For all who bind these fields: React Hook Form keeps the rules of the last one. A change of one field checks the other
 * too, but doesn't call it missing before anybody could fill it.
 */
export const startEndRules = ({ startUtc, endUtc }: Times) =>
  ({
    startUtc: { required: 'Start date is required', validate, deps: endUtc ? 'endUtc' : undefined },
    endUtc: { required: 'End date is required', validate, deps: startUtc ? 'startUtc' : undefined },
  }) as const;

/** Where the picker opens: some hours from the event's other end, or else at the next whole hour. */
function getDefaultTime(other: Date | string | null | undefined, hours: number, now: Date): Date {
  const date = new Date(other || Number.NaN);
  return Number.isNaN(+date) ? addHours(startOfHour(now), 1) : addHours(date, hours);
}

export const getDefaultStartInitialFocusedTime = (end: Date | string | null | undefined, now: Date) =>
  getDefaultTime(end, -1, now);
const getDefaultEndInitialFocusedTime = (start: Date | string | null | undefined, now: Date) =>
  getDefaultTime(start, 1, now);

interface Props {
  control: EventVisualsControl;
  startFormName?: 'startUtc';
  endFormName?: 'endUtc';
  displayEndFormName?: 'displayEndTime';
  /** The event's time zone. */
  timezone?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** When an event begins and ends, and whether its page tells the end. */
export function EventVisualsCombinedStartEnd({
  control,
  startFormName = 'startUtc',
  endFormName = 'endUtc',
  displayEndFormName = 'displayEndTime',
  timezone,
  wrapperStyle,
}: Props) {
  const [start, end] = useWatch({ control, name: [startFormName, endFormName] });
  const { errors } = useFormState({ control, name: [startFormName, endFormName] });
  const { field: displayEnd } = useController({ control, name: displayEndFormName });
  const now = useNow();
  const rules = startEndRules({ startUtc: start, endUtc: end });

  // A sheet may show a second pair on the same form. When it goes, React Hook Form stops checking the fields of both.
  const bindAgain = useEffectEvent(() => {
    for (const name of [startFormName, endFormName]) control.register(name, rules[name]);
  });
  useEffect(() => () => queueMicrotask(() => bindAgain()), []);

  const isErrored = !!(errors[startFormName] || errors[endFormName]);
  const shared = {
    control,
    timezone,
    minimumDate: now,
    isErrored,
    mode: 'datetime',
    wrapperStyle: StyleSheet.flatten([styles.tight, wrapperStyle]),
    textStyle: styles.smaller,
  } as const;

  return (
    <View style={styles.pair}>
      <View style={styles.row}>
        <View style={styles.half}>
          <EventVisualsDateTimeInput
            {...shared}
            name={startFormName}
            placeholder="Start"
            defaultDate={getDefaultStartInitialFocusedTime(end, now)}
            rules={rules[startFormName]}
          />
        </View>
        <View style={styles.half}>
          <EventVisualsDateTimeInput
            {...shared}
            name={endFormName}
            placeholder="End"
            defaultDate={getDefaultEndInitialFocusedTime(start, now)}
            rules={rules[endFormName]}
            rightIcon={() => (
              <EventVisualsPressableEye
                aria-label="Show the end time"
                size={Sizing.M}
                eyeIsOpen={!!displayEnd.value}
                onPress={() => displayEnd.onChange(!displayEnd.value)}
              />
            )}
          />
        </View>
      </View>
      {isErrored && (
        <Paragraph role="alert" variants="error" style={styles.error}>
          {WRONG_ORDER}
        </Paragraph>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { gap: Spacing.XS },
  row: { flexDirection: 'row', gap: 1 },
  tight: { paddingRight: Spacing.M, gap: Spacing.XXS },
  smaller: { fontSize: ParagraphSize.small, letterSpacing: -0.3 },
  half: { flex: 1 },
  error: { padding: Spacing.XS },
});
