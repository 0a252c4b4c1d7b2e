import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import { MINUTE_MS } from '@/domain/units';
import { useNow } from '@/platform/device/useNow';
import { DateTimePicker, showDateTimeDialog } from '@/platform/dialogs/DateTimePicker';
import type { DateTimeRequest } from '@/platform/dialogs/dateTimePickerProps';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { EDITOR_TEXT } from './EventVisualsTextInput';
import { useSetsTimes } from './timesBeingSet';

/** How the editor writes an instant. */
export const DATE_TIME_FORMAT = 'M/D/YY h:mm A';

interface Props extends Partial<Omit<DateTimeRequest, 'value'>> {
  isVisible: boolean;
  /** Where the picker opens. */
  date?: Date;
  display?: 'inline' | 'spinner';
  pickerComponentStyleIOS?: StyleProp<ViewStyle>;
  header?: ReactNode;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  /** Called after `onConfirm` and after `onCancel`. */
  onHide?: () => void;
}

/** Asks for a day, a time or both. The caller hides it again when it has its answer. */
export const DateTimeInput = ({ isVisible, ...props }: Props) => isVisible && <Question {...props} />;

function Question({
  display = 'inline',
  pickerComponentStyleIOS = styles.tall,
  header,
  onConfirm,
  onCancel,
  onHide,
  ...asked
}: Omit<Props, 'isVisible'>) {
  useSetsTimes();
  const now = useNow();
  const [request] = useState(() => toRequest(asked, now));
  const [picked, setPicked] = useState<Date | undefined>(request.value);
  const { bottom } = useSafeAreaInsets();

  // A sheet reports its close more than once.
  const isAnswered = useRef(false);
  const answer = (date?: Date) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    if (date) onConfirm(date);
    else onCancel();
    onHide?.();
  };

  // Android's dialog for the time of day knows no bounds.
  const takeFromDialog = useEffectEvent((date?: Date) => answer(date && withinBounds(date, request)));
  useEffect(() => void showDateTimeDialog?.(request).then((date) => takeFromDialog(date)), [request]);
  if (showDateTimeDialog) return null;

  const problem = picked && describeProblem(picked, request);
  return (
    <Modal
      isOpen
      stackBehavior="push"
      dismissOnTapOutside
      enableContentPanningGesture={false}
      onDoneText="Confirm"
      onDoneDisabled={!picked || !!problem}
      onDone={() => answer(picked)}
      onClose={() => answer()}
    >
      <View style={[styles.content, { paddingBottom: bottom + Spacing.XXL }]}>
        {header}
        <DateTimePicker
          {...request}
          value={picked ?? request.value}
          onChange={setPicked}
          display={display}
          styleIOS={pickerComponentStyleIOS}
          fieldStyle={field}
        />
        {!!problem && (
          <Paragraph role="alert" variants={['small', 'error']}>
            {problem}
          </Paragraph>
        )}
      </View>
    </Modal>
  );
}

/** What a picker can take: bounds that contradict each other lose their maximum, and it opens between them. */
function toRequest(
  { date, mode = 'datetime', maximumDate, ...request }: Partial<Omit<DateTimeRequest, 'value'>> & { date?: Date },
  now: Date,
): DateTimeRequest {
  const { minimumDate, minuteInterval } = request;
  const bounded = {
    ...request,
    maximumDate: minimumDate && maximumDate && minimumDate > maximumDate ? undefined : maximumDate,
  };
  const opening = date && !Number.isNaN(+date) ? date : toStep(now, Math.ceil, minuteInterval);
  return { ...bounded, mode, value: withinBounds(new Date(+opening), bounded) };
}

type Bounds = Pick<DateTimeRequest, 'minimumDate' | 'maximumDate' | 'minuteInterval'>;

/** The date, or the nearest one that a picker offers between the bounds. */
function withinBounds(date: Date, { minimumDate, maximumDate, minuteInterval }: Bounds): Date {
  if (minimumDate && date < minimumDate) return toStep(minimumDate, Math.ceil, minuteInterval);
  if (maximumDate && date > maximumDate) return toStep(maximumDate, Math.floor, minuteInterval);
  return date;
}

const toStep = (date: Date, round: (steps: number) => number, minutes = 1) =>
  new Date(round(+date / (minutes * MINUTE_MS)) * minutes * MINUTE_MS);

/** A browser lets people type what lies outside the bounds. */
function describeProblem(date: Date, request: DateTimeRequest) {
  const allowed = withinBounds(date, request);
  if (+allowed === +date) return undefined;
  const pattern = request.mode === 'date' ? 'MMM D, YYYY' : DATE_TIME_FORMAT;
  const bound = formatDate(dateInZone(allowed, request.timeZoneName), pattern);
  return `Please pick ${bound} or ${allowed > date ? 'later' : 'earlier'}.`;
}

const field = {
  ...EDITOR_TEXT,
  color: Colors.white,
  backgroundColor: Colors.systemGray5,
  borderRadius: BorderRadius.S,
  padding: Spacing.L,
};

const styles = StyleSheet.create({ tall: { height: 450 }, content: { gap: Spacing.M } });
