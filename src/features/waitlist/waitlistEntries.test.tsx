import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { answered, localServer, renderInApp, signInAs } from '../../../test/localServer';
import {
  useGetUserHasWaitlistEntries,
  useGetUserWaitlistEntries,
  useInvalidateUserHasWaitlistEntries,
  useInvalidateUserWaitlistEntries,
} from './waitlistEntries';

function Reads() {
  useGetUserWaitlistEntries();
  useGetUserHasWaitlistEntries();
  return (
    <>
      <Text onPress={useInvalidateUserWaitlistEntries().invalidateUserWaitlistEntries}>Entries</Text>
      <Text onPress={useInvalidateUserHasWaitlistEntries().invalidateUserHasWaitlistEntries}>Any</Text>
    </>
  );
}

test.each([
  ['Entries', [2, 1]],
  ['Any', [1, 2]],
])('"%s" asks again for its own read alone', async (name, calls) => {
  signInAs('ada');
  renderInApp(<Reads />);
  const read = await screen.findByText(name);
  await answered();
  fireEvent.press(read);
  await answered();
  const procedures = ['getActiveWaitlistEntriesForUser', 'getUserHasWaitlistEntries'];
  expect(procedures.map((procedure) => localServer.callsTo(`waitlist.${procedure}`).length)).toEqual(calls);
});
