import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localServer, renderInApp, signInAs } from '../../../../test/localServer';
import { RefundSheets } from './RefundSheets';
import { useRefundRequest } from './useRefundRequest';

const adasOrder = { number: 1001, groupName: '' };

function Help() {
  const refund = useRefundRequest(adasOrder);
  return (
    <>
      <Text onPress={refund.handleHelpPress}>{refund.refundStatus?.exists ? 'Help again' : 'Help'}</Text>
      <Text onPress={refund.handleRequestRefund}>Refund</Text>
      <Text onPress={() => refund.handleSubmitRefund('Other', '')}>Send</Text>
      <RefundSheets order={adasOrder} refund={refund} />
    </>
  );
}

test('each sheet gives way to the next, and a refund is asked for once', async () => {
  signInAs('ada');
  renderInApp(<Help />);
  fireEvent.press(await screen.findByText('Help'));
  await screen.findByText('How can we help?');
  fireEvent.press(screen.getByText('Refund'));
  await screen.findByText('Refund Request');
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(await screen.findByText('Got it'));
  expect(localServer.world.refundRequests).toMatchObject([{ reason: 'Other' }]);

  fireEvent.press(await screen.findByText('Help again'));
  await screen.findByText('Your refund request is being reviewed by the organizer');
});
