import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import { getLocalTimezone } from '../device/locale';
import type { DateTimeDialog, DateTimePickerProps, DateTimeRequest } from './dateTimePickerProps';

/** A calendar or wheels, for a sheet of the app to hold. The sheet checks the bounds, too. */
export function DateTimePicker({ onChange, styleIOS, fieldStyle, ...picker }: DateTimePickerProps) {
  // An iPhone ends the app where another zone's calendar has its bound in a month that the phone hasn't reached yet.
  const isBounded = picker.display !== 'inline' || !picker.timeZoneName || picker.timeZoneName === getLocalTimezone();
  return (
    <NativePicker
      {...picker}
      {...(!isBounded && { minimumDate: undefined, maximumDate: undefined })}
      themeVariant="dark"
      style={styleIOS}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}

const ask = (request: DateTimeRequest, mode: 'date' | 'time') =>
  new Promise<Date | undefined>((resolve) =>
    DateTimePickerAndroid.open({
      ...request,
      mode,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
    }),
  );

/** Android has no dialog for both: it asks for the day, then for the time. */
const askInDialogs: DateTimeDialog = async (request) => {
  if (request.mode !== 'datetime') return ask(request, request.mode);
  const day = await ask(request, 'date');
  return day && ask({ ...request, value: day }, 'time');
};

/** Present where the system asks in a dialog of its own, in place of a picker in a sheet. */
export const showDateTimeDialog: DateTimeDialog | undefined = Platform.OS === 'android' ? askInDialogs : undefined;
