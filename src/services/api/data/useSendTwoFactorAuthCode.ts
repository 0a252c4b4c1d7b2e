import { trpc } from '../trpc';
import { useWrite } from '../useWrite';

type Options = Parameters<typeof trpc.auth.sendTwoFactorAuthCode.mutationOptions>[0];

/** Has a code texted to the account's own phone. */
export const useSendTwoFactorAuthCode = (options?: Options) =>
  useWrite(trpc.auth.sendTwoFactorAuthCode.mutationOptions(options), { changes: 'nothing' });
