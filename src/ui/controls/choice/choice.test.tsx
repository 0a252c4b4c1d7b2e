import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Keyboard, Text } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Checkbox } from './Checkbox';
import { CheckboxGroup } from './CheckboxGroup';
import { RadioItem } from './RadioItem';

const options = ['A/B', 'A?B', 'Yes, please!'];
const onSent = jest.fn();
const onRefused = jest.fn();
beforeEach(() => jest.clearAllMocks());

function Question({ stored }: { stored?: Record<string, boolean> }) {
  const { control, handleSubmit } = useForm<{ diet?: Record<string, boolean> }>({ defaultValues: { diet: stored } });
  return (
    <>
      <CheckboxGroup control={control} name="diet" options={options} required />
      <Pressable role="button" onPress={handleSubmit(onSent, onRefused)}>
        <Text>Send</Text>
      </Pressable>
    </>
  );
}

const box = (name: string) => screen.getByRole('checkbox', { name });
const send = async () => {
  fireEvent.press(screen.getByText('Send'));
  await screen.findByText('Send');
};

test('options that look alike are ticked one by one, and stored by their exact text', async () => {
  render(<Question stored={{ 'Yes, please!': true }} />);
  expect(box('Yes, please!')).toBeChecked();
  fireEvent.press(box('A/B'));
  expect(box('A?B')).not.toBeChecked();
  await send();
  expect(onSent.mock.calls[0][0]).toEqual({ diet: { 'Yes, please!': true, 'A/B': true } });
});

test('a required question wants one answer', async () => {
  render(<Question />);
  await send();
  expect(onRefused).toHaveBeenCalledTimes(1);
  fireEvent.press(box('A?B'));
  await send();
  expect(onSent).toHaveBeenCalledTimes(1);
});

test('a press on the words ticks the box, unless it is disabled', () => {
  const onChange = jest.fn();
  const draw = (disabled: boolean) => (
    <Checkbox disabled={disabled} onChange={onChange}>
      <Text>I agree</Text>
    </Checkbox>
  );
  const { rerender } = render(draw(false));
  fireEvent.press(screen.getByText('I agree'));
  expect(onChange).toHaveBeenCalledWith(true);
  rerender(draw(true));
  fireEvent.press(screen.getByText('I agree'));
  fireEvent.press(box('I agree'));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('the keyboard closes before an answer is taken', () => {
  const calls: string[] = [];
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void calls.push('dismiss'));
  render(<RadioItem label="Spam" selected={false} onPress={() => calls.push('onPress')} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Spam' }));
  expect(calls).toEqual(['dismiss', 'onPress']);
});
