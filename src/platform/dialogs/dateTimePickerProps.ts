import type { IOSNativeProps } from '@react-native-community/datetimepicker';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

type Limits = Pick<IOSNativeProps, 'timeZoneName' | 'minimumDate' | 'maximumDate' | 'minuteInterval'>;

export interface DateTimeRequest extends Limits {
  /** The mode "date" leaves this value's time as it is, and "time" its day. */
  value: Date;
  mode: 'date' | 'time' | 'datetime';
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
