import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { submitThroughResets } from './submitThroughResets';

test('a press on "Save" outlives a newer record', async () => {
  const { result } = renderHook(() => useForm({ defaultValues: { name: 'typed' } }));
  const save = jest.fn();
  const press = submitThroughResets(result.current.handleSubmit)(save);
  await act(async () => {
    const saving = press();
    result.current.reset({ name: 'typed over a newer record' });
    await saving;
  });
  expect(save.mock.calls).toEqual([[{ name: 'typed over a newer record' }]]);
});
