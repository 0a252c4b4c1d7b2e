import { type ChatClient, loadChatClient } from '@/platform/vendors/intercom';
import { accountIdOf, getSession, subscribeToSession } from '../session/session';
import { captureError } from '../telemetry/sentry';

type ChatUser = { userId: string; email: string; hash: string };

/** The hash goes first: a chat that checks identities refuses a sign-in without one. */
export async function signInToChat(client: ChatClient, { userId, email, hash }: ChatUser) {
  await client.logout().catch(() => {});
  try {
    await client.setUserHash(hash);
    await client.loginUserWithUserAttributes({ email, userId });
  } catch {
    await client.setUserHash(hash);
    await client.loginUserWithUserAttributes({ userId });
    await client.updateUser({ email });
  }
}

export function signedInUserId() {
  const { auth } = getSession();
  return accountIdOf(auth);
}

export const signOutOfChat = async () => loadChatClient()?.logout().catch(captureError);

/** The chat remembers its user beyond the app's session, and would go on showing their messages. */
export function endChatWithSession() {
  let userId = signedInUserId();
  return subscribeToSession(() => {
    const before = userId;
    userId = signedInUserId();
    if (before && before !== userId) void signOutOfChat();
  });
}
