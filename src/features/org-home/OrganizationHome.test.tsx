import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { OrganizationHome } from './OrganizationHome';

const open = () =>
  renderInApp(<OrganizationHome />, {
    route: 'groups/[groupId]',
    url: `/groups/${sample.group('harbour-nights')._id}`,
  });

const RIGHTS = 'permissions.hasPermissionsEnabled';

test.each([[[RIGHTS]], [[RIGHTS, 'groups.getGroup', 'groups.getGroupAnalytics']]])(
  'after an outage of %j one press brings back the whole page',
  async (procedures) => {
    signInAs('olivia');
    const mends = procedures.map(localServer.cutOff);
    open();
    await screen.findByText('Try again');
    await answered();

    for (const mend of mends) mend();
    fireEvent.press(screen.getByText('Try again'));
    await screen.findByText('Manage Finances');
    await answered();
    expect(screen.queryByText(/Try again|N\/A/)).toBeNull();
  },
);

test('sales are read anew for who comes back from a pocket, and not for who only looked at a message', async () => {
  signInAs('olivia');
  open();
  await screen.findByText('Manage Finances');
  await answered();
  const asked = () => localServer.callsTo('groups.getGroupAnalytics').length;
  comeBackAfter(1);
  await answered();
  expect(asked()).toBe(1);
  comeBackAfter(600);
  await answered();
  expect(asked()).toBe(2);
});

test('who is taken off the team is led to this organization no more', async () => {
  signInAs('olivia');
  open();
  await screen.findByText('Manage Finances');
  await answered();
  const { world } = localServer;
  const { _id } = sample.group('harbour-nights');
  world.memberships = world.memberships.filter(({ groupId }) => groupId !== _id);
  await act(() => happened('groupSettingsChanged'));
  await screen.findByText(/you don't have permission/);

  const listed = () => queryClient.getQueryData(trpc.accounts.getAllGroups.queryKey())?.groups.map(({ name }) => name);
  await waitFor(() => expect(listed()).not.toContain('Harbour Nights'));
  expect(listed()).toContain('Small Hours');
});
