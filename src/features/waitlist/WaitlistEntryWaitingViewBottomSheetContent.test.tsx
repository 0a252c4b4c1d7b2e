import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient, trpc } from '@/services/api/trpc';
import { renderInApp, sample, signInAs } from '../../../test/localServer';
import { WaitlistEntryWaitingViewBottomSheetContent } from './WaitlistEntryWaitingViewBottomSheetContent';

test('who has reached the purchase limit can still leave the waitlist', async () => {
  signInAs('ada');
  const entry = sample.waitlistEntry('ada waiting');
  sample.ticket('velvet-hour', 'Front table').purchaseLimit = 2;
  const { waitlistEntry } = await queryClient.fetchQuery(
    trpc.waitlist.getWaitlistEntryById.queryOptions({ waitlistEntryId: entry._id }),
  );
  const onLeaveWaitlist = jest.fn();
  renderInApp(
    <WaitlistEntryWaitingViewBottomSheetContent
      waitlistEntry={{ ...waitlistEntry, numberOfTicketsPurchasedByUser: 2 }}
      dismissBottomSheet={() => {}}
      onUpdateWaitlistEntry={() => {}}
      onLeaveWaitlist={onLeaveWaitlist}
    />,
  );

  expect(await screen.findByText("You've reached the purchase limit for this ticket.")).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Leave Waitlist' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Leave' }));
  await waitFor(() => expect(onLeaveWaitlist).toHaveBeenCalled());
  expect(entry.status).toBe('cancelled');
});
