import { trpc } from '../trpc';
import { useWrite } from '../useWrite';

type Options = Parameters<typeof trpc.accounts.inviteAccount.mutationOptions>[0];

/** Finds or creates the account of an invited contact. */
export const useInviteAccount = (options?: Options) =>
  useWrite(trpc.accounts.inviteAccount.mutationOptions(options), {
    changes: 'nothing',
  });
