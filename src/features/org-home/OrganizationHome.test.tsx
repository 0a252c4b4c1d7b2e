import { fireEvent, screen } from '@testing-library/react-native';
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
