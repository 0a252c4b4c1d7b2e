import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { WaitlistOfferPage } from './WaitlistOfferPage';

const open = (entry: string) =>
  renderInApp(<WaitlistOfferPage />, {
    route: 'waitlist/[waitlistEntryId]',
    url: `/waitlist/${sample.waitlistEntry(entry)._id}`,
  });
const reachesEvent = (entry: string) =>
  waitFor(() => expect(currentAddress()).toBe(`/e/velvet-hour?waitlistEntryId=${sample.waitlistEntry(entry)._id}`));

test.each(['ada offered', 'ada expired'])('the link of "%s" leads to the event', async (entry) => {
  signInAs('ada');
  open(entry);
  await reachesEvent(entry);
});

test('the link also leads there once the tickets are bought', async () => {
  sample.waitlistEntry('ada offered').status = 'offered-purchased';
  signInAs('ada');
  open('ada offered');
  await reachesEvent('ada offered');
});

test.each([
  ['ada', 'ada waiting'],
  ['ben', 'ada offered'],
])('for %s the link of "%s" leads nowhere', async (who, entry) => {
  signInAs(who);
  open(entry);
  await screen.findByText('Party Foul...');
});

test('who is signed out signs in first, and a bad network costs no offer', async () => {
  open('ada offered');
  await screen.findByText('Login or Sign up');
  expect(localServer.callsTo('waitlist.getWaitlistEntryById')).toEqual([]);

  const mend = localServer.cutOff('waitlist.getWaitlistEntryById');
  act(() => signInAs('ada'));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  mend();
  fireEvent.press(retry);
  await reachesEvent('ada offered');
});
