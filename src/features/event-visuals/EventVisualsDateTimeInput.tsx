import { type ReactNode, useState } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { DATE_TIME_FORMAT, DateTimeInput } from './DateTimeInput';
import { EventVisualsInputBorder, type InputBorderVariant, useInputStateColor } from './EventVisualsInputBorder';
import { EDITOR_TEXT } from './EventVisualsTextInput';

const modes = {
  datetime: { pattern: DATE_TIME_FORMAT, display: 'inline', style: undefined },
  time: { pattern: 'h:mm A', display: 'spinner', style: null },
} as const;

interface Props<Values extends FieldValues>
  extends Pick<UseControllerProps<Values, FieldPath<Values>>, 'control' | 'name' | 'rules'> {
  placeholder: string;
  mode: keyof typeof modes;
  /** The device's zone when absent. */
  timezone?: string;
  /** Where the picker opens while the field is empty. */
  defaultDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  isErrored?: boolean;
  disabled?: boolean;
  borderVariant?: InputBorderVariant;
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  leftIcon?: (color: string) => ReactNode;
  rightIcon?: (color: string) => ReactNode;
  /** Writes the date in place of the mode's own text, for an empty field too. */
  formatter?: (value: string | undefined, timezone?: string) => string | undefined;
  /** Called once the field holds the date. */
  onConfirm?: (date: Date) => void;
}

/** A field of a form that holds an instant as an ISO text. A press opens the picker. */
export function EventVisualsDateTimeInput<Values extends FieldValues>({
  control,
  name,
  rules,
  placeholder,
  mode,
  timezone,
  defaultDate,
  isErrored = false,
  disabled = false,
  borderVariant,
  wrapperStyle,
  textStyle,
  leftIcon,
  rightIcon,
  formatter,
  onConfirm,
  ...bounds
}: Props<Values>) {
  const { field } = useController({ control, name, rules });
  const [isPicking, setPicking] = useState(false);
  const value: string | undefined = field.value || undefined;
  const date = value && !Number.isNaN(Date.parse(value)) ? new Date(value) : undefined;

  const state = disabled ? 'disabled' : isErrored ? 'error' : date ? 'active' : isPicking ? 'selected' : 'inactive';
  const color = useInputStateColor(state);
  const { pattern, display, style } = modes[mode];
  const text = formatter ? formatter(value, timezone) : date && formatDate(dateInZone(date, timezone), pattern);

  const open = () => {
    Keyboard.dismiss();
    setPicking(true);
  };
  const confirm = (picked: Date) => {
    field.onChange(picked.toISOString());
    onConfirm?.(picked);
    setPicking(false);
  };

  return (
    <EventVisualsInputBorder state={state} variant={borderVariant} style={[styles.box, wrapperStyle]}>
      {leftIcon?.(color)}
      <Pressable
        role="button"
        aria-label={text ? `${placeholder}: ${text}` : placeholder}
        disabled={disabled}
        onPress={open}
        style={styles.trigger}
      >
        <Paragraph variants="small" numberOfLines={2} style={[EDITOR_TEXT, { color }, textStyle]}>
          {text || `${placeholder}${rules?.required ? '*' : ''}`}
        </Paragraph>
      </Pressable>
      {rightIcon?.(color)}
      <DateTimeInput
        {...bounds}
        isVisible={isPicking}
        mode={mode}
        display={display}
        pickerComponentStyleIOS={style}
        date={date ?? defaultDate}
        timeZoneName={timezone}
        minuteInterval={15}
        header={<TimezoneHeader timezone={timezone} />}
        onConfirm={confirm}
        onCancel={() => setPicking(false)}
        onHide={field.onBlur}
      />
    </EventVisualsInputBorder>
  );
}

const TimezoneHeader = ({ timezone = 'Local' }: { timezone?: string }) => (
  <Paragraph
    variants={['small', 'grey']}
  >{`Timezone: ${timezone.replaceAll('_', ' ').replaceAll('/', ', ')}`}</Paragraph>
);

const styles = StyleSheet.create({
  // Of two boxes side by side the empty one is as high as the other.
  box: { width: '100%', flexGrow: 1, gap: Spacing.S },
  // The touch area reaches into the box's margin, so that a finger can't miss it.
  trigger: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginVertical: -Spacing.L,
    paddingVertical: Spacing.L,
  },
});
