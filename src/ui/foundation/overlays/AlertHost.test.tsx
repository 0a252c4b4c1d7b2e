import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { AlertHost } from './AlertHost';

const answers: string[] = [];
const button = (text: string, style?: 'cancel' | 'destructive') => ({ text, style, onPress: () => answers.push(text) });
const leave = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

beforeEach(() => {
  answers.splice(0);
  render(<AlertHost />);
});

test('alerts are answered one after the other', () => {
  act(() => {
    alert('Delete?', 'For good.', [button('Cancel', 'cancel'), button('Delete', 'destructive')]);
    alert('Saved');
  });
  expect(screen.getByText('For good.')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(answers).toEqual(['Delete']);
  expect(screen.getByText('Saved')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByText('Saved')).toBeNull();
});

test('leaving an alert cancels it, and is refused where nothing cancels', () => {
  act(() => alert('Leave?', undefined, [button('Leave'), button('Stay', 'cancel')]));
  leave();
  expect(answers).toEqual(['Stay']);

  act(() => alert('Choose', undefined, [button('A'), button('B')]));
  leave();
  expect(screen.getByText('Choose')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'B' }));
});
