import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface DateTimeRequest {
  /** What is not picked stays as it is here: the time in the mode "date", the day in the mode "time". */
  value: Date;
  mode: 'date' | 'time' | 'datetime';
  /** Whose clocks the picker shows. The device's when absent. */
  timeZoneName?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 1 | 5 | 15 | 30;
}

export interface DateTimePickerProps extends DateTimeRequest {
  /** Gets nothing while a date is half typed. */
  onChange: (date: Date | undefined) => void;
  display: 'inline' | 'spinner';
  styleIOS?: StyleProp<ViewStyle>;
  /** The look of the fields, where the picker is made of fields. */
  fieldStyle: TextStyle;
}

/** Resolves with nothing when it is cancelled. */
export type DateTimeDialog = (request: DateTimeRequest & { display?: 'spinner' }) => Promise<Date | undefined>;
