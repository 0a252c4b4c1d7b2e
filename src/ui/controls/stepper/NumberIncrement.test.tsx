import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Text } from 'react-native';
import { NumberIncrement } from './NumberIncrement';

type Props = Omit<ComponentProps<typeof NumberIncrement>, 'control' | 'name'>;

function Form({ held, ...stepper }: Props & { held?: number }) {
  const { control } = useForm<{ quantity?: number }>({ defaultValues: { quantity: held } });
  return (
    <>
      <NumberIncrement {...(stepper as { variant: 'pill' })} control={control} name="quantity" />
      <Text testID="form">{`${useWatch({ control, name: 'quantity' })}`}</Text>
    </>
  );
}

const form = () => screen.getByTestId('form').props.children;
const press = (name: 'Increase' | 'Decrease') =>
  fireEvent.press(screen.getByRole('button', { name: `${name} quantity` }));

test('expanding: an order of 2 to 4 tickets', () => {
  const onIncrementCallback = jest.fn();
  render(<Form variant="expanding" minValue={2} maxValue={4} onIncrementCallback={onIncrementCallback} />);
  const seen = ['Increase', 'Increase', 'Increase', 'Increase', 'Decrease', 'Decrease', 'Decrease'].map((name) => {
    press(name as 'Increase');
    return form();
  });
  expect(seen).toEqual(['2', '3', '4', '4', '3', '2', '0']);
  expect(screen.queryByRole('button', { name: 'Decrease quantity' })).toBeNull();
  expect(onIncrementCallback).toHaveBeenCalledTimes(3);
});

test('expanding and pill begin anew, whatever the form held, and no start is negative', () => {
  render(<Form variant="pill" held={7} startValue={3} />);
  expect(form()).toBe('3');
  render(<Form variant="expanding" startValue={-2} />);
  expect(form()).toBe('0');
});

test('alwaysExpanded shows what the form holds and keeps it within the bounds', () => {
  render(<Form variant="alwaysExpanded" held={12} maxValue={10} />);
  expect(form()).toBe('10');
  expect(screen.getByRole('button', { name: 'Increase quantity' })).toBeDisabled();

  render(<Form variant="alwaysExpanded" startValue={2} />);
  expect(form()).toBe('undefined');
  press('Increase');
  expect(form()).toBe('3');
});

test('a start outside the given bounds is a mistake; beside a default one it is not', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Form variant="pill" startValue={1} minValue={2} />)).toThrow(
    'startValue cannot be less than minValue',
  );
  expect(() => render(<Form variant="pill" startValue={5} maxValue={3} />)).toThrow(
    'startValue cannot be greater than maxValue',
  );
  expect(() => render(<Form variant="expanding" minValue={2} />)).not.toThrow();
});
