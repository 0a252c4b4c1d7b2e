import { fireEvent, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { answered, gone, localServer, renderInApp, sample, signInAs } from '../../../../test/localServer';
import { RefundSheets } from './RefundSheets';
import { useRefundRequest } from './useRefundRequest';

function Help({ number }: { number: string }) {
  const refund = useRefundRequest({ number });
  return (
    <>
      <Text onPress={refund.handleHelpPress}>{refund.refundStatus?.exists ? 'Help again' : 'Help'}</Text>
      <Text onPress={refund.handleRequestRefund}>Refund</Text>
      <RefundSheets order={{ groupName: '' }} refund={refund} />
    </>
  );
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const submit = () => screen.getByRole('button', { name: 'Submit Refund Request' });

async function choose(reason: string) {
  fireEvent.press(await screen.findByLabelText('Reason for Refund Request'));
  fireEvent.press(await screen.findByRole('option', { name: reason }));
}

beforeEach(() => {
  signInAs('ada');
  // The list of reasons opens where its field has been measured, and nothing has a size in a test.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(20, 200, 300, 44));
});

test('each sheet gives way to the next, and a refund is asked for once, also when the answer gets lost', async () => {
  renderInApp(<Help number={String(sample.order('ada', 'neon-harbour').number)} />);
  await press('Help');
  await screen.findByText('How can we help?');
  await press('Refund');
  await gone('How can we help?');

  await choose('Other');
  await choose('Select a reason');
  expect(submit()).toBeDisabled();
  await choose('Other');
  localServer.loseNextAnswer('order.refund.createRefundRequest');
  fireEvent.press(submit());
  await screen.findByText('Request Submitted');
  await gone('Refund Request');
  expect(localServer.world.outbox).toMatchObject([
    {
      to: 'hello@harbour-nights.example',
      subject: expect.stringContaining('refund'),
      body: expect.stringMatching(/^Other/),
    },
  ]);
  await press('Got it');
  await gone('Request Submitted');

  await press('Help again');
  await screen.findByText('Your refund request is being reviewed by the organizer');
  await press('OK');
  await gone(/is being reviewed/);
});

test('nothing is asked or sent for an order without a number', async () => {
  renderInApp(<Help number="" />);
  await press('Refund');
  await choose('Other');
  fireEvent.press(submit());
  await screen.findByText('Invalid order');
  await answered();
  expect(
    ['getRefundRequestStatus', 'createRefundRequest'].flatMap((name) => localServer.callsTo(`order.refund.${name}`)),
  ).toEqual([]);
});
