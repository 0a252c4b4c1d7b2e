import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Form, FormControl, FormField, FormItem, FormMessage, useFormField } from './Form';
import { Input } from './Input';
import { LegacyInput, type LegacyInputProps } from './LegacyInput';

const clear = () => screen.queryByRole('button', { name: 'Clear' });

describe('Input', () => {
  test('offers to clear while it is focused and holds text, and empties itself', () => {
    const onClear = jest.fn();
    const onFocus = jest.fn();
    render(<Input placeholder="Name" defaultValue="Ada" onClear={onClear} onFocus={onFocus} />);
    const field = screen.getByPlaceholderText('Name');
    expect(clear()).toBeNull();
    fireEvent(field, 'focus');
    expect(onFocus).toHaveBeenCalled();
    fireEvent.press(clear() as NonNullable<ReturnType<typeof clear>>);
    expect(onClear).toHaveBeenCalled();
    expect(field).toHaveProp('value', '');
    expect(clear()).toBeNull();
  });

  test('leaves the text to its owner when it is controlled', () => {
    render(<Input placeholder="Name" value="Ada" onClear={() => {}} />);
    const field = screen.getByPlaceholderText('Name');
    fireEvent(field, 'focus');
    fireEvent.press(clear() as NonNullable<ReturnType<typeof clear>>);
    expect(field).toHaveProp('value', 'Ada');
  });
});

function BoundInput(props: Partial<LegacyInputProps<{ code: string }>>) {
  const { control } = useForm({ defaultValues: { code: '' } });
  return <LegacyInput name="code" control={control} {...props} />;
}

test('LegacyInput writes into the form and keeps the caller’s handlers', () => {
  const onFocus = jest.fn();
  const onEnter = jest.fn();
  render(<BoundInput placeholder="Code" onFocus={onFocus} onEnter={onEnter} />);
  const field = screen.getByPlaceholderText('Code');
  fireEvent(field, 'focus');
  expect(onFocus).toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Enter' })).toBeNull();
  fireEvent.changeText(field, 'NIGHT');
  expect(field).toHaveProp('value', 'NIGHT');
  fireEvent.press(screen.getByRole('button', { name: 'Enter' }));
  expect(onEnter).toHaveBeenCalled();
});

function NameForm({ message }: { message: string }) {
  const form = useForm({ defaultValues: { name: '' }, mode: 'onChange' });
  return (
    <Form {...form}>
      <FormField
        control={form.control}
        name="name"
        rules={{ validate: (name) => name !== 'x' || message || false }}
        render={({ field }) => (
          <FormItem>
            <FormControl>
              <Input placeholder="Name" value={field.value} onChangeText={field.onChange} />
            </FormControl>
            <FormMessage>Any name</FormMessage>
          </FormItem>
        )}
      />
    </Form>
  );
}

const Lost = () => useFormField().id;

describe('Form', () => {
  // The form checks its fields a moment after a change.
  const type = (text: string) => act(async () => fireEvent.changeText(screen.getByPlaceholderText('Name'), text));

  test('an error replaces the message and marks the input', async () => {
    render(<NameForm message="Not that one" />);
    expect(screen.getByText('Any name')).toBeOnTheScreen();
    await type('x');
    expect(screen.getByText('Not that one')).toBeOnTheScreen();
    expect(screen.queryByText('Any name')).toBeNull();
    expect(screen.getByPlaceholderText('Name')).toHaveProp('aria-invalid', true);
  });

  test('an error without a text hides the message', async () => {
    render(<NameForm message="" />);
    await type('x');
    expect(screen.queryByText('Any name')).toBeNull();
  });

  test('its parts need a field', () => {
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => render(<Lost />)).toThrow('useFormField should be used within <FormField>');
  });
});
