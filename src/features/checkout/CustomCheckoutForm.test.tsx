import { fireEvent, screen } from '@testing-library/react-native';
import { act, useState } from 'react';
import { Text } from 'react-native';
import { localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { getEventPagePalette } from '../event-look/getEventPagePalette';
import {
  CustomCheckoutForm,
  useAnswerForm,
  useUploadAndSubmitCustomCheckoutFieldResponses,
} from './CustomCheckoutForm';

const UPLOAD = 'customCheckoutFields.uploadCustomCheckoutFieldFile';
const question = { fieldId: 'id', type: 'file_upload', prompt: 'Your student card', required: true } as const;
const card = { name: 'card.png', dataUrl: 'data:image/png;base64,iVBORw0KGgo=', isImage: true };

const palette = getEventPagePalette({ lightMode: true, accentColor: '#FFCC00' });
const onSubmit = jest.fn(async () => {});

function Upload() {
  const { handleSubmit, setValue } = useAnswerForm([question]);
  const { submit } = useUploadAndSubmitCustomCheckoutFieldResponses({
    handleSubmit,
    checkoutFieldsAndResponses: [question],
    cartId: sample.account('ada')._id,
    eventId: sample.event('neon-harbour')._id,
    onSubmit,
  });
  return (
    <>
      <Text onPress={() => setValue('id', card, { shouldDirty: true })}>Choose</Text>
      <Text onPress={submit}>Next</Text>
    </>
  );
}

test('a file has minutes to arrive', async () => {
  signInAs('ada');
  renderInApp(<Upload />);
  let arrive = () => {};
  localServer.intercept(UPLOAD, () => {
    return new Promise((resolve) => {
      arrive = () => resolve(Response.json({ result: { data: 'key/card.png' } }));
    });
  });
  fireEvent.press(await screen.findByText('Choose'));
  jest.useFakeTimers();
  fireEvent.press(screen.getByText('Next'));
  await act(() => jest.advanceTimersByTimeAsync(4 * 60_000));
  expect(localServer.callsTo(UPLOAD)).toHaveLength(1);
  expect(screen.queryByText('Checkout Error')).toBeNull();
  arrive();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(onSubmit).toHaveBeenCalledWith([{ ...question, url: 'key/card.png' }]);
  jest.useRealTimers();
});

type ChoiceProps = { type: 'dropdown' | 'checkboxes'; chosen: string | Record<string, boolean> };

function Choice({ type, chosen }: ChoiceProps) {
  const [options, setOptions] = useState(['M', 'L']);
  const size = { fieldId: 'id', type, prompt: 'Your size', required: true, options };
  const { control, setValue, handleSubmit } = useAnswerForm([size]);
  return (
    <>
      <CustomCheckoutForm {...{ control, palette }} isLoading={false} checkoutFieldsAndResponses={[size]} />
      <Text onPress={() => setValue('id', chosen, { shouldDirty: true })}>Choose</Text>
      <Text onPress={() => setOptions(['L'])}>Take away</Text>
      <Text onPress={handleSubmit(onSubmit)}>Next</Text>
    </>
  );
}

test.each([
  { type: 'dropdown', chosen: 'M' },
  { type: 'checkboxes', chosen: { M: true } },
] as const)('a required choice that is offered no more is asked for again: $type', async (question) => {
  onSubmit.mockClear();
  renderInApp(<Choice {...question} />);
  await screen.findByText('Choose');
  for (const name of ['Choose', 'Next', 'Take away', 'Next']) {
    await act(async () => fireEvent.press(screen.getByText(name)));
  }
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
