import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { LabeledInput } from './LabeledInput';

function Form({ ownError = false }) {
  const { control, formState } = useForm({ mode: 'onChange', defaultValues: { email: '' } });
  return (
    <LabeledInput
      {...{ control, formState }}
      name="email"
      label="Email"
      rules={{ pattern: { value: /@/, message: 'No address' } }}
      customErrorComponent={ownError && <Text>Own error</Text>}
    />
  );
}

const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Email'), text));

test('the error stands below the field while it is wrong', async () => {
  render(<Form />);
  await type('ada');
  expect(screen.getByText('No address')).toBeVisible();
  await type('ada@vexo.example');
  expect(screen.queryByText('No address')).toBeNull();
});

test("a screen's own error takes the place of the message", async () => {
  render(<Form ownError />);
  expect(screen.queryByText('Own error')).toBeNull();
  await type('ada');
  expect(screen.getByText('Own error')).toBeVisible();
  expect(screen.queryByText('No address')).toBeNull();
});
