import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { newObjectId } from '@/domain/ids';
import { useGetEventPageTickets } from '@/features/event-data/useGetEventPageTickets';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { JoinWaitlistBottomSheetContent } from './JoinWaitlistBottomSheetContent';

function Stalls() {
  const { _id: eventId, groupId } = sample.event('velvet-hour');
  const { data } = useGetEventPageTickets({ eventId });
  const [entry, setEntry] = useState<WaitlistEntry>();
  const ticket = data?.ticketGroups[0].tickets[0];
  return (
    <>
      {ticket?.isCurrentUserInWaitlist && <Text>The row is marked</Text>}
      <JoinWaitlistBottomSheetContent
        {...{ ticket, eventId, groupId }}
        waitlistEntry={entry}
        onWaitlistJoined={setEntry}
        onAlreadyJoinedWaitlistMainButtonPressed={() => {}}
        dismissBottomSheet={() => {}}
      />
    </>
  );
}

const join = async () => fireEvent.press(await screen.findByRole('button', { name: 'Join waitlist' }));

beforeEach(() => signInAs('mick'));

test('the row is marked at once, and no longer when the call fails', async () => {
  renderInApp(<Stalls />);
  await screen.findByText('Waitlist up to 4 tickets.');
  let fail = () => {};
  const outage = new Promise<never>((_, reject) => {
    fail = () => reject(new TypeError());
  });
  localServer.intercept('waitlist.joinWaitlist', () => outage);
  localServer.cutOff('events.getEventTickets');
  await join();
  await screen.findByText('The row is marked');
  fail();
  await screen.findByText('Failed to Join Waitlist');
  await answered();
  expect(screen.queryByText('The row is marked')).toBeNull();
});

test("the box for texts stays when it is ticked, and unticking turns the organizer's off", async () => {
  sample.account('mick').phone = '+12125550107';
  const { groupId } = sample.event('velvet-hour');
  localServer.world.optIns.push({
    id: newObjectId(),
    accountId: sample.account('mick')._id,
    groupId,
    optInType: 'group-sms',
    optIns: { smsOptIn: 'yes' },
  });
  renderInApp(<Stalls />);
  const choices = () =>
    localServer.world.optIns
      .filter(({ accountId }) => accountId === sample.account('mick')._id)
      .map(({ optIns }) => optIns);
  const [yes, no] = [{ smsOptIn: 'yes' }, { smsOptIn: 'no-application' }];
  await join();
  fireEvent.press(await screen.findByRole('checkbox'));
  await waitFor(() => expect(choices()).toEqual([yes, { marketing: yes, transactional: yes }]));
  await answered();
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  await waitFor(() => expect(choices()).toEqual([no, { marketing: no, transactional: yes }]));
});
