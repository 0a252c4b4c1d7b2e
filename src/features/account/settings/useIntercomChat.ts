import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { buildInfo } from '@/platform/device/buildInfo';
import { alert } from '@/platform/dialogs/alert';
import { type ChatClient, loadChatClient } from '@/platform/vendors/intercom';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { signedInUserId, signInToChat, signOutOfChat } from '@/services/support/chatSession';
import { captureError } from '@/services/telemetry/sentry';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

/** Opens the support chat, and signs the person in to it at the first time. */
export function useIntercomChat() {
  const { isAccountSession } = useSession();
  const account = useGetAccount({ enabled: isAccountSession }).data?.account;
  const identity = useIntercomIdentityVerification();
  const { run, isRunning } = useOneAtATime();
  const chatUserId = useRef<string>(undefined);

  async function loginUser(client: ChatClient, email: string | undefined) {
    const { data, isError } = await identity.refetch();
    if (isError || !data) throw new Error('Failed to get identity verification from server');
    if (!email) throw new Error('User email is required for Intercom login');
    await signInToChat(client, { ...data, email });
    chatUserId.current = data.userId;
  }

  async function present(client: ChatClient) {
    const userId = signedInUserId();
    if (account && chatUserId.current !== userId) await loginUser(client, account.email);
    // Who logs out while the chat signs them in must not stay in it.
    if (signedInUserId() === userId) await client.present();
    else await signOutOfChat();
  }

  async function openChat() {
    const client = loadChatClient();
    if (client) await run(() => present(client).catch(explainFailure));
    else explainAbsence();
  }

  return { openChat, isLoading: isRunning };
}

const useIntercomIdentityVerification = () =>
  useQuery(trpc.intercom.getIdentityVerification.queryOptions(undefined, { enabled: false }));

function explainFailure(error: unknown) {
  captureError(error);
  tell('Unable to open chat', 'There was an error opening the chat. Please try again later.');
}

function explainAbsence() {
  if (buildInfo.isSandboxClient) {
    tell(
      'Intercom Chat',
      'The chat is not available in the development sandbox client. You need a development build to test it.',
    );
  } else {
    tell('Intercom Not Configured', 'Intercom is not properly configured. Please check your environment variables.');
  }
}

const tell = (title: string, message: string) => alert(title, message, [{ text: 'OK' }]);
