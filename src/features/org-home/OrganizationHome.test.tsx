import { fireEvent, screen } from '@testing-library/react-native';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { OrganizationHome } from './OrganizationHome';

const RIGHTS = 'permissions.hasPermissionsEnabled';

test.each([[[RIGHTS]], [[RIGHTS, 'groups.getGroup', 'groups.getGroupAnalytics']]])(
  'after an outage of %j one press brings back the whole page',
  async (procedures) => {
    signInAs('olivia');
    const mends = procedures.map(localServer.cutOff);
    const url = `/groups/${sample.group('harbour-nights')._id}`;
    renderInApp(<OrganizationHome />, { route: 'groups/[groupId]', url });
    await screen.findByText('Try again');
    await answered();

    for (const mend of mends) mend();
    fireEvent.press(screen.getByText('Try again'));
    await screen.findByText('Manage Finances');
    await answered();
    expect(screen.queryByText(/Try again|N\/A/)).toBeNull();
  },
);
