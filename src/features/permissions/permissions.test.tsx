import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { PermissionKey } from '@/domain/groups/permissions';
import { answered, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { FullPageRequirePermissions } from './FullPageRequirePermissions';
import { isGranted, type PermissionsMap } from './useCheckPermissions';

const map = { G: { view_payouts: true, scan_ticket: false }, E: { scan_ticket: true } } as unknown as PermissionsMap;

test.each<[PermissionKey[], string | undefined, boolean]>([
  [['view_payouts'], undefined, true],
  [['view_payouts'], 'an event without an entry', true],
  [['view_payouts'], 'E', false],
  [['scan_ticket'], 'E', true],
  [['view_payouts', 'scan_ticket'], undefined, false],
  [[], undefined, false],
])('%j for %s: %s', (keys, eventId, expected) => expect(isGranted(map, keys, 'G', eventId)).toBe(expected));

const PERMISSIONS = 'permissions.hasPermissionsEnabled';
const refusal = /you don't have permission/;

function openPage(ticketScannerOverride?: boolean) {
  renderInApp(
    <FullPageRequirePermissions
      usePathParams
      requiredPermissions={['view_payouts']}
      ticketScannerOverride={ticketScannerOverride}
    >
      {() => <Text>Money</Text>}
    </FullPageRequirePermissions>,
    { route: 'groups/[groupId]', url: `/groups/${sample.group('harbour-nights')._id}` },
  );
}

test('a page refuses nobody while the rights load', async () => {
  signInAs('olivia');
  const release = localServer.hold(PERMISSIONS);
  openPage();
  await screen.findByLabelText('Loading');
  expect(screen.queryByText(refusal)).toBeNull();
  release();
  await screen.findByText('Money');
});

test('a page refuses nobody when the rights fail to load', async () => {
  signInAs('olivia');
  const mend = localServer.cutOff(PERMISSIONS);
  openPage();
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(refusal)).toBeNull();
  mend();
  fireEvent.press(retry);
  await screen.findByText('Money');
});

test.each([
  ['a doorman, whatever is said of door staff', () => signInAs('walt'), true, refusal],
  ['door staff by their rights', signInWithPin, undefined, refusal],
  ['door staff by the word of the page', signInWithPin, true, 'Money'],
])('decides for %s', async (_, signIn, override, text) => {
  signIn();
  openPage(override);
  await answered();
  await screen.findByText(text);
});
