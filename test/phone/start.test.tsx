import '@/start/entry';
import path from 'node:path';
import { screen } from '@testing-library/react-native';
import { sample, signInAs } from '../localServer';
import { openApp } from './phone';

jest.mock('expo-router/entry', () => ({})); // `openApp` stands in for it

const EDITOR_DOOR_OR_FINANCE =
  /^src\/features\/(event-(editor|form|visuals)|(ticket|series)-editor|scanner|door-sales|tap-to-pay|finance)\/|^node_modules\/(@stripe\/stripe-terminal|react-native-(nfc|vision-camera|nitro))/;

// Here a file runs as soon as it is imported. The bundler puts that off until its first use, so a phone runs less.
const hasRun = () =>
  Object.keys(require.cache)
    .map((file) => path.relative('.', file))
    .filter((file) => EDITOR_DOOR_OR_FINANCE.test(file));

test.each([
  ['a visitor', '/', undefined],
  ['an attendee', '/', 'ada'],
  ['an attendee', '/e/neon-harbour', 'ada'],
  ['an organizer', '/', 'olivia'],
])('when %s starts at %s, nothing of the editor, the door or finance runs', async (_, address, who) => {
  if (who) signInAs(who);
  await openApp(address);
  await screen.findAllByText('Neon Harbour');
  expect(hasRun()).toEqual([]);
});

test('the camera starts with its page', async () => {
  signInAs('olivia');
  const { _id, groupId } = sample.event('neon-harbour');
  await openApp(`/groups/${groupId}/event/${_id}/scan`);
  expect(hasRun()).toContainEqual(expect.stringContaining('vision-camera'));
});
