import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { TrackingLinksPage } from './TrackingLinksPage';

const EXISTS = 'That tracking link already exists.';

test('a link whose answer got lost can be sent again, and only those of others are said to exist', async () => {
  signInAs('olivia');
  const { groupId, _id: eventId } = sample.event('paper-lanterns');
  renderInApp(<TrackingLinksPage />, {
    route: 'groups/[groupId]/event/[eventId]/tracking-links',
    url: `/groups/${groupId}/event/${eventId}/tracking-links`,
  });
  fireEvent.press(await screen.findByText('Add a tracking link'));
  await localServer.as('olivia').events.trackingLinks.createTrackingLink.mutate({ eventId, value: 'poster' });
  const field = await screen.findByLabelText('Name of the link');
  const submit = screen.getByRole('button', { name: 'Create Tracking Link' });

  fireEvent.changeText(field, 'flyer');
  await waitFor(() => expect(submit).toBeEnabled());
  const mend = localServer.loseAnswers('events.trackingLinks.createTrackingLink');
  fireEvent.press(submit);
  await screen.findByText('Check your connection and try again.');
  fireEvent.changeText(field, 'poster');
  await screen.findByText(EXISTS);
  fireEvent.changeText(field, 'flyer');
  await waitFor(() => expect(submit).toBeEnabled());
  expect(screen.queryByText(EXISTS)).toBeNull();

  mend();
  fireEvent.press(submit);
  await screen.findByText('Created tracking link: flyer');
  await answered();
});

test('who may only read the links is offered no new one', async () => {
  const { groupId, _id: eventId } = sample.event('paper-lanterns');
  const lola = localServer.world.memberships.find(({ accountId }) => accountId === sample.account('lola')._id);
  lola?.keys?.push('view_sales_analytics');
  signInAs('lola');
  renderInApp(<TrackingLinksPage />, {
    route: 'groups/[groupId]/event/[eventId]/tracking-links',
    url: `/groups/${groupId}/event/${eventId}/tracking-links`,
  });
  await screen.findByText(/^lola/);
  await answered();
  expect(screen.queryByText('Add a tracking link')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Add a tracking link' })).toBeNull();
});
