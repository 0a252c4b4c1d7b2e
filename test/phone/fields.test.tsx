import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, Platform } from 'react-native';
import { DateTimePicker } from '@/platform/dialogs/DateTimePicker';
import { openApp } from './phone';

const onlyOn = (system: typeof Platform.OS) => (Platform.OS === system ? test : test.skip);

onlyOn('ios')("another zone's calendar has no bounds, which may end the app on the first of a month", () => {
  const day = new Date('2031-06-01T03:00:00Z');
  const boundOf = (timeZoneName?: string, display: 'inline' | 'spinner' = 'inline') => {
    const picker = { value: day, minimumDate: day, mode: 'date', fieldStyle: {}, onChange() {} } as const;
    render(<DateTimePicker {...picker} {...{ timeZoneName, display }} />);
    return [screen.toJSON()].flat()[0]?.props.minimumDate;
  };
  expect(boundOf('Asia/Tokyo')).toBeUndefined();
  expect([boundOf(), boundOf('Asia/Tokyo', 'spinner')]).toEqual([+day, +day]);
});

onlyOn('android')("the keyboard leaves an event's field for a ticket's password in sight", async () => {
  await openApp('/e/back-room');
  const field = { 'aria-label': 'Ticket password' };
  const [room] = screen.UNSAFE_getAllByType(KeyboardAvoidingView).filter((view) => view.findAllByProps(field).length);
  const [view] = room.findAll(({ type }) => typeof type === 'string');
  fireEvent(view, 'layout', { persist() {}, nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } } });
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
  await waitFor(() => expect(view).toHaveStyle({ paddingBottom: 344 }));
});
