/** @jest-environment node */
import { createHmac } from 'node:crypto';
import { createApp } from '../app';
import { callAs } from '../test/callAs';
import { accountIdOf } from '../world/sample/ids';

const identityOfAda = (intercomSecret?: string) =>
  callAs(createApp({ secret: 'test', intercomSecret }), 'ada').intercom.getIdentityVerification.query();

test("the hash is the user's id signed with the chat's key, and there is none without a key", async () => {
  const userId = accountIdOf('ada');
  expect(await identityOfAda('key')).toEqual({
    userId,
    hash: createHmac('sha256', 'key').update(userId).digest('hex'),
  });
  await expect(identityOfAda()).rejects.toThrow('The support chat is not set up.');
});
